#include "modes/season/home/SeasonStateInfoUI.h"

#include "engine/layout/Template.h"
#include "modes/season/SeasonManager.h"

COMPONENT(SeasonStateInfoUI)

void SeasonStateInfoUI::Init() {
  static constexpr const char* kPanels[Max] = {"SeasonMatchWaitingStateGroup", "SeasonMatchPlayingStateGroup",
                                               "SeasonHomerunDerbyStateGroup", "SeasonAllStarGameStateGroup",
                                               "SeasonBreakTimeStateGroup",    "SeasonResultStateGroup"};
  NewBases(Max);
  UIManager::Init();
  for (int slot = 0; slot < Max; ++slot) AddByFind<UIBase>(slot, kPanels[slot], {}, false);
}

SeasonStateInfoUI::Slot SeasonStateInfoUI::PanelOf(SeasonMainScene::Mode mode) {
  using Mode = SeasonMainScene::Mode;
  switch (mode) {
    case Mode::MatchTime:
      return SeasonManager::Inst().seasonInfo.isMatchPlaying() ? MatchPlaying : MatchWaiting;
    case Mode::BreakTime:
      return BreakTime;
    case Mode::HRDerby:
      return HomerunDerby;
    case Mode::AllStar:
      return AllStarGame;
    case Mode::Result:
      return SeasonResult;
    default:
      return Max;
  }
}

void SeasonStateInfoUI::Apply(SeasonMainScene::Mode mode) {
  SetActiveAll(false);
  if (Ref<IAction> panel = At<IAction>(PanelOf(mode))) {
    panel->SetActive(true);
    panel->Apply();
  }
}

void SeasonStateInfoUI::Refresh() {
  if (Ref<IAction> panel = At<IAction>(MatchWaiting); panel->isActive()) panel->Refresh();
}
