/*
 * Builds the screens that report a match play by play, then connects them in three steps. The base
 * class joins the menus, the situation screen subscribes to the refresh event, and five screens go
 * to the effect manager. All the loading comes before this, since the connections dereference the
 * screens.
 */
#include "match/presentation/hosts/MatchRelayPlayUI.h"

#include "match/core/GameManager.h"
#include "match/live/MatchProtocol.h"
#include "match/presentation/pause/GameOptionUI.h"
#include "match/presentation/pause/MatchGameMenuUI.h"
#include "match/presentation/pause/MatchPausePopupUI.h"
#include "match/presentation/relay/GameRelayGetScoreUI.h"
#include "match/presentation/relay/MatchRelayBallTrailUI.h"
#include "match/presentation/relay/MatchRelayBatterSituationUI.h"
#include "match/presentation/relay/MatchRelayEffectManagerUI.h"
#include "match/presentation/relay/MatchRelayHitResultUI.h"
#include "match/presentation/relay/MatchRelayMiniMapUI.h"
#include "match/presentation/relay/MatchRelaySituationUI.h"
#include "match/presentation/simulation/GameSimulLineupUI.h"
#include "match/presentation/simulation/GameSimulMenuUI.h"

TEMPLATE("GamePlay/RelayPlayUI", MatchRelayPlayUI)

void MatchRelayPlayUI::Init() {
  using enum MatchUI;
  MakeSlots(Max);
  // Stored in the inherited member because `ConnectMenus` reads it there; a local variable would
  // leave the member null. The same holds for the lineup, simulation menu, pause and option
  // screens.
  gameMenuUI = LoadUI<MatchGameMenuUI>(GameMenu, "GameMenuUI");
  LoadUI(ScoreBoard, "ScoreBoardUI");
  // A local is enough here, since the screen is needed only to register it with the effect manager
  // below.
  auto hitResultUI = LoadUI<MatchRelayHitResultUI>(HitResult, "HitResultUI");
  auto ballTrailUI = LoadUI<MatchRelayBallTrailUI>(BallTrail, "BallTrailUI");
  // Slot and template names are independent: the `Situation` slot is filled from
  // "RelaySituationUI".
  situationUI = LoadUI<MatchRelaySituationUI>(Situation, "RelaySituationUI");
  LoadUI(PitcherSituation, "PitcherSituationUI");
  auto batterSituationUI = LoadUI<MatchRelayBatterSituationUI>(BatterSituation, "BatterSituationUI");
  auto getScoreUI = LoadUI<GameRelayGetScoreUI>(GetScore, "GetScoreUI");
  LoadUI(InningChange, "InningChangeUI");
  LoadUI(ChangeView, "ChangeViewUI");
  lineupUI = LoadUI<GameSimulLineupUI>(Lineup, "LineupUI");
  simulMenuUI = LoadUI<GameSimulMenuUI>(SimulMenu, "SimulMenuUI");
  pausePopupUI = LoadUI<MatchPausePopupUI>(PausePopup, "PausePopupUI");
  optionUI = LoadUI<GameOptionUI>(GameOption, "OptionUI");
  auto miniMapUI = LoadUI<MatchRelayMiniMapUI>(MiniMap, "RelayMiniMapUI");
  auto effectManageUI = LoadUI<MatchRelayEffectManagerUI>(EffectManager, "EffectManageUI");

  ConnectMenus();
  // From here on, an `OnRefreshSituation` event calls `UpdateSituation` on this screen.
  gameMgr().gameInterface.AttachDelegate(Match::UIEvent::OnRefreshSituation, situationUI.get(),
                                         &MatchRelaySituationUI::UpdateSituation);
  // Each effect type is paired with the screen that shows it, so a new pair needs both a
  // `RelayEffectType` and a loaded screen.
  effectManageUI->Add(RelayEffectType::BatterSituation, *batterSituationUI);
  effectManageUI->Add(RelayEffectType::BallTrail, *ballTrailUI);
  effectManageUI->Add(RelayEffectType::HitResult, *hitResultUI);
  effectManageUI->Add(RelayEffectType::Score, *getScoreUI);
  effectManageUI->Add(RelayEffectType::MiniMap, *miniMapUI);
}
