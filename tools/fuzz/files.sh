#!/usr/bin/env bash
# files.sh [SECONDS [KIND...]]   fuzzes what the game reads from files, 120 seconds for each kind, from its own content
#
# A kind is an extension, `clip`, `bundle` or `preferences`; JOBS run at a time. Findings go to build/fuzz/KIND.
set -euo pipefail
source "$(dirname "$0")/common.sh"
[ ${#places[@]} -gt 0 ] || places=(
  csv json preferences bundle xml clip glb png jpg atlas font mat wav controller motion bytes
)
build_fuzzer Files $(find src/engine/{services,draw,layout,anim,ui} src/app/{tables,frame} src/shell/login/patch -name '*.cpp') \
  src/match/physics/Spline.cpp

seeds() {
  local folder=$out/files/$1 file
  mkdir -p "$folder"
  case $1 in
    csv) # The first line names the table.
      for file in {content,build-sanitize/generated}/TBL/*.csv; do
        { basename "$file" .csv && head -n 20 "$file"; } >"$folder/$(basename "$file")"
      done ;;
    json)
      cp content/*.json "$folder"
      echo '{"assetBundleList":[{"bundleName":"tbl","crc":"1","crc32":"2","targetDirName":"a","bytes":5}]}' >"$folder/index" ;;
    preferences) echo '{"Language":1,"Volume_BGM":0.5,"SeasonPlayType":2,"LoginDate":"1/2/2030"}' >"$folder/usual" ;;
    bundle) (cd content && python3 -m zipfile -c "$folder/clips" Clip/*.xml) ;;
    clip) cp content/Clip/*.xml "$folder" ;;
    *) find content build-sanitize/generated -name "*.$1" -size -40k | head -n 200 | xargs -rI{} cp {} "$folder" ;;
  esac
}
for kind in "${places[@]}"; do seeds "$kind"; done
each 'fuzz {} "$out/files/{}" -timeout=60'
