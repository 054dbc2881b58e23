#!/usr/bin/env bash
# parsers.sh [SECONDS [PLACE...]]   fuzzes what the game does with its servers' messages, 120 seconds in each place
#
# A place is a scene, or one of its sub-scenes; JOBS run at a time. The seeds are what the stand-in says in the tests.
# Corpora, logs and findings go to build/fuzz/PLACE: crash-* is the last input, history all messages before it.
set -euo pipefail
cd "$(dirname "$0")/../.."
source tools/build.sh
export out=$PWD/build/fuzz seconds=${1:-120}
places=("${@:2}")
[ ${#places[@]} -gt 0 ] || places=(
  GamePlayScene SeasonScene VersusScene TurnVersusScene HomerunScene ChallengeScene TeamManageScene.{1,3,4,5,13}
  MainMenuScene GameModeScene MissionScene OptionScene TeamCreateScene LoginScene
)
checks="-O1 -g1 -fsanitize=address,undefined -fno-sanitize-recover=undefined"
setting() { sed -nE "s/^(LIBS|HTTPLIB)_$1:INTERNAL=//p" "$out/game/CMakeCache.txt" | tr ';' ' '; }
objects() { (cd "$1" && find "${@:2}" -name '*.cpp.o' | sort); }

if [ ! -d "$out/seeds" ]; then
  mkdir -p "$out/seeds"
  MESSAGES=$out/seeds ./test
fi

# The game is that of `./test --sanitize`. Only what reads messages is compiled once more, to guide the fuzzer.
build build-sanitize engine game support peers engine_support content
cmake -S . -B "$out/game" -G Ninja -DCMAKE_CXX_COMPILER=clang++-16 -DCMAKE_BUILD_TYPE=Fuzz \
  -DCMAKE_CXX_FLAGS="$checks -fsanitize=fuzzer-no-link" >/dev/null
readers=$(grep -rl PacketRead src --include='*.cpp' | sed 's|.*|CMakeFiles/game.dir/&.o|')
ninja -C "$out/game" $readers
clang++-16 $checks -fsanitize=fuzzer -std=c++20 -fwrapv -I. -Isrc $(setting CFLAGS) -include src/engine/Prelude.h \
  -include gmock/gmock.h -c tools/fuzz/Parsers.cpp -o "$out/Parsers.o"
clang++-16 $checks -fsanitize=fuzzer -fuse-ld=mold "$out/Parsers.o" $(sed "s|^|$out/game/|" <<<"$readers") \
  $(objects build-sanitize CMakeFiles/{engine,game,support}.dir | grep -vxF "$readers" | sed 's|^|build-sanitize/|') \
  -Wl,--whole-archive build-sanitize/libpeers.a -Wl,--no-whole-archive build-sanitize/libengine_support.a \
  -lgmock -lgtest $(setting LDFLAGS) -lharfbuzz -ltinygltf -o build-sanitize/parsers

fuzz() {
  mkdir -p "$out/$1/corpus"
  cd "$out/$1"
  PLACE=$1 "$program" -detect_leaks=0 -print_funcs=0 -max_total_time="$seconds" corpus "$out/seeds" >log 2>&1 || true
  echo "$1: $(grep -aE '^#[0-9]+' log | tail -1) $(grep -a SUMMARY log)"
}
export -f fuzz
export program=$PWD/build-sanitize/parsers
export ASAN_OPTIONS=intercept_tls_get_addr=0:handle_abort=1:max_malloc_fill_size=0:quarantine_size_mb=16
printf '%s\n' "${places[@]}" | xargs -P "${JOBS:-$(nproc)}" -I{} bash -c 'fuzz {}'
