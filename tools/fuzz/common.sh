# Sourced by the scripts beside it. The game is that of `./test --sanitize`; only some of its sources are compiled once
# more, with the marks that guide the fuzzer.
cd "$(dirname "$0")/../.."
source tools/build.sh
export out=$PWD/build/fuzz seconds=${1:-120}
places=("${@:2}")
export ASAN_OPTIONS=intercept_tls_get_addr=0:handle_abort=1:max_malloc_fill_size=0:quarantine_size_mb=16

# build_fuzzer NAME SOURCE...   builds build-sanitize/NAME from tools/fuzz/NAME.cpp, guided by these sources
build_fuzzer() {
  local name=$1 checks="-O1 -g1 -fsanitize=address,undefined -fno-sanitize-recover=undefined" guides
  build build-sanitize engine game support peers engine_support content
  cmake -S . -B "$out/game" -G Ninja -DCMAKE_CXX_COMPILER=clang++-16 -DCMAKE_BUILD_TYPE=Fuzz \
    -DCMAKE_CXX_FLAGS="$checks -fsanitize=fuzzer-no-link" >/dev/null
  guides=$(cd "$out/game" && printf '"%s"\n' "${@:2}" | grep -rlFf - folders |
    sed -E 's|^folders/([^/]+)/.*|CMakeFiles/\1.dir/&.o|')
  ninja -C "$out/game" $guides
  clang++-16 $checks -fsanitize=fuzzer -std=c++20 -fwrapv -I. -Isrc $(setting CFLAGS) -include src/engine/Prelude.h \
    -include gmock/gmock.h -c "tools/fuzz/$name.cpp" -o "$out/$name.o"
  clang++-16 $checks -fsanitize=fuzzer -fuse-ld=mold "$out/$name.o" $(sed "s|^|$out/game/|" <<<"$guides") \
    $(objects build-sanitize CMakeFiles/{engine,game,support}.dir | grep -vxF "$guides" | sed 's|^|build-sanitize/|') \
    -Wl,--whole-archive build-sanitize/libpeers.a -Wl,--no-whole-archive build-sanitize/libengine_support.a \
    -lgmock -lgtest $(setting LDFLAGS) -lharfbuzz -ltinygltf -o "build-sanitize/$name"
  export program=$PWD/build-sanitize/$name
}
setting() { sed -nE "s/^(LIBS|HTTPLIB)_$1:INTERNAL=//p" "$out/game/CMakeCache.txt" | tr ';' ' '; }
objects() { (cd "$1" && find "${@:2}" -name '*.cpp.o' | sort); }

# fuzz PLACE SEEDS [OPTION...]   writes its corpus, log and findings to build/fuzz/PLACE; crash-* is the last input
fuzz() {
  mkdir -p "$out/$1/corpus"
  cd "$out/$1"
  PLACE=$1 "$program" -detect_leaks=0 -print_funcs=0 -max_total_time="$seconds" "${@:3}" corpus "$2" >log 2>&1 || true
  echo "$1: $(grep -aE '^#[0-9]+' log | tail -1) $(grep -a SUMMARY log)"
}
export -f fuzz

# each COMMAND   runs the command for each place, which replaces {}, JOBS at a time
each() { printf '%s\n' "${places[@]}" | xargs -P "${JOBS:-$(nproc)}" -I{} bash -c "$1"; }
