#include "match/modules/PlayModuleUI.h"

#include "ui/boxes/MessageBoxUI.h"

namespace Match {

/// The screens of a module, in the order in which they are told of a new state.
static std::vector<MatchScreen> ScreensOf(PlayModuleType type) {
  using enum MatchScreen;
  using Type = PlayModuleType;
  switch (type) {
    case Type::SingleAI:
    case Type::NetworkAI:
    case Type::ChallengeAI:
      return {GamePlay, RelayPlay};
    case Type::SingleView:
      return {GamePlay, ActionPlay, Defender, Runner};
    case Type::Network:
      return {GamePlay, ActionPlay, Batter, Runner, Pitcher, Defender, VersusPlay};
    case Type::NetworkView:
      return {GamePlay, ActionPlay, Defender, Runner, VersusPlay};
    case Type::TurnVersus:
      return {GamePlay, ActionPlay, TurnVersusPlay, Batter, Runner, Pitcher, Defender};
    case Type::HomerunDerby:
      return {GamePlay, HRDerbyPlay, Batter};
    case Type::HomerunMode:
      return {GamePlay, HRModePlay, Batter};
    default:
      return {GamePlay, ActionPlay, Batter, Runner, Pitcher, Defender};
  }
}

void PlayModuleUI::Initialize() {
  for (MatchScreen screen : ScreensOf(type)) sceneUI->Open(screen);
  sceneUI->SetActiveAll(false);
  sceneUI->Open(type == PlayModuleType::HomerunMode ? MatchScreen::StadiumHR : MatchScreen::StadiumDisplay);
  sceneUI->Open(MatchScreen::StadiumTime);
}

void PlayModuleUI::Destroy() {
  sceneUI->gameStateUI.Clear();
  sceneUI->SetActiveAll(false);
}

void PlayModuleUI::OnExit(StateType state) {
  sceneUI->OnExit(state);
  if (state == StateType::Wait && Contains(ScreensOf(type), MatchScreen::RelayPlay)) MessageBoxUI::CancelQuestion();
}

}  // namespace Match
