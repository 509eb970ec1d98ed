#!/usr/bin/env bash
# Writes assets/sounds. Needs ffmpeg and espeak-ng.
set -euo pipefail
cd "$(dirname "$0")"
mkdir -p sounds
voice=$(mktemp --suffix=.wav)
trap 'rm -f "$voice"' EXIT

# A soft bell at a pitch (Hz), struck after some seconds, dying away the faster the higher the third number.
bell() {
  local t="(t-$2)"
  echo "gte(t,$2)*exp(-$3*$t)*(sin(2*PI*$1*$t)+0.3*exp(-4*$t)*sin(4*PI*$1*$t))*0.22"
}

# ring FILE SECONDS BELL...
ring() {
  local file=$1 seconds=$2 sum
  shift 2
  sum=$(IFS=+; echo "$*")
  ffmpeg -v error -y -f lavfi -i "aevalsrc='$sum':d=$seconds:s=44100" \
    -af 'afade=in:d=0.004,areverse,afade=in:d=0.03,areverse' -b:a 64k "sounds/$file.mp3"
}

# A chime, then a friendly line: remind LANGUAGE VOICE TEXT
remind() {
  espeak-ng -v "$2" -s 128 -p 58 -a 110 -w "$voice" "$3"
  local chime
  chime="$(bell 1046.5 0 3)+$(bell 1318.5 0.22 3)+$(bell 1568 0.44 2.6)"
  ffmpeg -v error -y -f lavfi -i "aevalsrc='$chime':d=1.8:s=44100" -i "$voice" -filter_complex "
    [1]aresample=44100,highpass=f=130,lowpass=f=6000,aecho=0.9:0.6:28:0.18,loudnorm=I=-17:TP=-2,aresample=44100,adelay=1200[line];
    [0][line]amix=duration=longest:normalize=0,apad=pad_dur=0.2" -ac 1 -b:a 64k "sounds/remindKid_$1.mp3"
}

ring tap 0.12 "$(bell 740 0 45)"
# For children: a bubble that pops under the finger, and a welcome back.
ring sound_6 0.16 "sin(2*PI*(420*t+2600*t*t))*exp(-22*t)*0.5"
ring sound_5 1.5 "$(bell 523.3 0 5)" "$(bell 659.3 0.12 5)" "$(bell 784 0.24 5)" "$(bell 1046.5 0.36 3)" "$(bell 1318.5 0.5 3)"
ring right 0.9 "$(bell 784 0 6)" "$(bell 1046.5 0.11 5)" "$(bell 1318.5 0.22 5)"
ring wrong 0.6 "$(bell 392 0 9)" "$(bell 329.6 0.16 8)"
ring voUnavailable 0.5 "$(bell 523.3 0 14)" "$(bell 523.3 0.2 12)"

remind zh yue+f2 '差唔多夠鐘喇，畀對眼抖一抖啦。'
remind cn cmn-latn-pinyin+f2 'kuai4 dao4 shi2jian1 la1, rang4 yan3jing5 xiu1xi5 yi2xia4 ba5.'
remind english en-gb+f2 "It's almost time to rest your eyes."
