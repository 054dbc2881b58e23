#!/usr/bin/env bash
# parsers.sh [SECONDS [PLACE...]]   fuzzes what the game does with its servers' messages, 120 seconds in each place
#
# A place is a match, a scene, one of its sub-scenes, or a saved match to go on with; JOBS run at a time. The seeds are
# what the stand-in says in the tests. Findings go to build/fuzz/PLACE: crash-* is the last input, history all before it.
set -euo pipefail
source "$(dirname "$0")/common.sh"
[ ${#places[@]} -gt 0 ] || places=(
  LiveMatch SeasonMatch DerbyMatch HomerunMatch TurnMatch ChallengeMatch
  SeasonScene VersusScene.{1,2,3} TurnVersusScene HomerunScene ChallengeScene
  TeamManageScene.{1,3,4,5,6,7,10,11,12,13,14,15,16}
  MainMenuScene MainMenuScene.1 GameModeScene MissionScene MissionScene.{1,2,3,4,5} OptionScene TeamCreateScene LoginScene
  PlayerRecruitScene.{1,2,3} CapsuleScene RouletteScene LegendScene.{1,2,3,4,5} MonsterScene.{0,1}
  ClubScene ClubScene.1 FriendScene FriendScene.1 MailBoxScene.{0,1,2}
  SeasonScene:A_SEASON_ONGAME_LOAD TurnVersusScene:A_TURNVERSUS_MATCH_PLAY
)
if [ ! -d "$out/seeds" ]; then
  mkdir -p "$out/seeds"
  MESSAGES=$out/seeds ./test
fi
build_fuzzer Parsers $(grep -rl PacketRead src --include='*.cpp')
each 'place={}; [[ $place = *:* ]] && seeds=${place#*:} || seeds=; fuzz "$place" "$out/seeds/$seeds"'
