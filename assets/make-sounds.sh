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

# line VOICE WORDS_A_MINUTE TEXT
line() { espeak-ng -v "$1" -s "$2" -p 58 -a 110 -w "$voice" "$3"; }
warm='aresample=44100,highpass=f=130,lowpass=f=6000,aecho=0.9:0.6:28:0.18,loudnorm=I=-17:TP=-2,aresample=44100'

# A few friendly words, without silence around them: say NAME VOICE TEXT
say() {
  line "$2" 150 "$3"
  local trim='silenceremove=start_periods=1:start_threshold=-45dB,areverse'
  ffmpeg -v error -y -i "$voice" -af "$trim,$trim,$warm,apad=pad_dur=0.1" -ac 1 -b:a 64k "sounds/$1.mp3"
}

# A chime before it: remind LANGUAGE VOICE TEXT
remind() {
  line "$2" 128 "$3"
  local chime
  chime="$(bell 1046.5 0 3)+$(bell 1318.5 0.22 3)+$(bell 1568 0.44 2.6)"
  ffmpeg -v error -y -f lavfi -i "aevalsrc='$chime':d=1.8:s=44100" -i "$voice" -filter_complex "
    [1]$warm,adelay=1200[line];
    [0][line]amix=duration=longest:normalize=0,apad=pad_dur=0.2" -ac 1 -b:a 64k "sounds/remindKid_$1.mp3"
}

ring tap 0.12 "$(bell 740 0 45)"
# For children: a bubble that pops under the finger, and a welcome back.
ring sound_6 0.16 "sin(2*PI*(420*t+2600*t*t))*exp(-22*t)*0.5"
ring sound_5 1.5 "$(bell 523.3 0 5)" "$(bell 659.3 0.12 5)" "$(bell 784 0.24 5)" "$(bell 1046.5 0.36 3)" "$(bell 1318.5 0.5 3)"
# Somebody small giggles: short notes that each slide up a little.
giggle() { echo "gte(t,$2)*exp(-24*(t-$2))*sin(2*PI*($1*(t-$2)+1900*(t-$2)*(t-$2)))*0.5"; }
ring giggle 0.75 "$(giggle 880 0)" "$(giggle 1047 0.12)" "$(giggle 988 0.24)" "$(giggle 1175 0.36)" "$(giggle 1047 0.5)"
ring right 0.9 "$(bell 784 0 6)" "$(bell 1046.5 0.11 5)" "$(bell 1318.5 0.22 5)"
ring wrong 0.6 "$(bell 392 0 9)" "$(bell 329.6 0.16 8)"
ring voUnavailable 0.5 "$(bell 523.3 0 14)" "$(bell 523.3 0.2 12)"
ring finale 1.9 "$(bell 523.3 0 4)" "$(bell 659.3 0.14 4)" "$(bell 784 0.28 4)" "$(bell 1046.5 0.42 3)" \
  "$(bell 784 0.62 4)" "$(bell 1046.5 0.78 2.6)" "$(bell 1318.5 0.78 2.6)"

say right_cantonese yue+f2 '啱喇！好叻呀！'
say right_putonghua cmn-latn-pinyin+f2 'dui4 le5! ni3 zhen1 bang4!'
say right_english en-gb+f2 "That's right! Well done!"
say wrong_cantonese yue+f2 '差少少！睇下啦。'
say wrong_putonghua cmn-latn-pinyin+f2 'cha4 yi4dian3! kan4 zhe4li3.'
say wrong_english en-gb+f2 'Nearly! Look here.'

remind zh yue+f2 '差唔多夠鐘喇，畀對眼抖一抖啦。'
remind cn cmn-latn-pinyin+f2 'kuai4 dao4 shi2jian1 la1, rang4 yan3jing5 xiu1xi5 yi2xia4 ba5.'
remind english en-gb+f2 "It's almost time to rest your eyes."
