#!/usr/bin/env bash
# Fuzzes the parsers and handlers of the game and club servers for SECONDS (120). Corpus and findings go to build/fuzz.
# Further arguments go to the fuzzer (-fork=3 -ignore_crashes=1 goes on after a finding).
# The handlers reach most of the game, so the first run compiles all of it with the sanitizers, JOBS files at a time.
set -euo pipefail
cd "$(dirname "$0")/../.."
out=build/fuzz
cxx=${CXX:-clang++-16}
checks="-O0 -g1 -fsanitize=address,undefined -fno-sanitize-recover=undefined"
mkdir -p $out/parsers-corpus

cmake -S . -B $out/game -G Ninja -DCMAKE_CXX_COMPILER="$cxx" -DCMAKE_BUILD_TYPE=Fuzz \
  -DCMAKE_CXX_FLAGS="$checks -fsanitize=fuzzer-no-link" >/dev/null
ninja -C $out/game -j"${JOBS:-$(nproc)}" engine game content

printf '#include "%s"\n' src/engine/Prelude.h tools/fuzz/Parsers.cpp tests/support/{Cards,Tables,Wire}.cpp >$out/parsers.cpp
libraries=$(sed -n 's/^LIBS_LDFLAGS:INTERNAL=//p' $out/game/CMakeCache.txt | tr ';' ' ')
"$cxx" -std=c++20 -fwrapv $checks -fsanitize=fuzzer -I. -Isrc $out/parsers.cpp \
  $(find $out/game/CMakeFiles/{engine,game}.dir -name '*.cpp.o') $libraries -lharfbuzz -ltinygltf -o $out/game/parsers

exec $out/game/parsers -max_total_time="${1:-120}" -max_len=2048 -detect_leaks=0 -artifact_prefix=$out/ "${@:2}" \
  $out/parsers-corpus
