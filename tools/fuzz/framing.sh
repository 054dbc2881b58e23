#!/usr/bin/env bash
# Fuzzes packet framing and body reading for SECONDS (120). Corpus and findings go to build/fuzz.
set -euo pipefail
cd "$(dirname "$0")/../.."
out=build/fuzz
mkdir -p $out/framing-corpus

# Everything is compiled as one file, so that the prelude is only read once.
printf '#include "%s"\n' src/engine/Prelude.h tools/fuzz/Framing.cpp \
  src/net/{AESCipher,MessageId,PacketFramer,PacketRead}.cpp \
  src/engine/base/{Enum,Error,Format,Log,Strings}.cpp >$out/framing.cpp
"${CXX:-clang++-16}" -std=c++20 -O1 -g -fwrapv -fsanitize=fuzzer,address,undefined -fno-sanitize-recover=undefined \
  -I. -Isrc $out/framing.cpp $(pkg-config --libs libcrypto icu-uc icu-i18n) -o $out/framing

exec $out/framing -max_total_time="${1:-120}" -artifact_prefix=$out/ $out/framing-corpus
