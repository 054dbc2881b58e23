#include "match/presentation/notices/MatchMessageUI.h"

#include "match/core/DataManager.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "ui/look/ContentsColorTBL.h"
#include "ui/screens/UIUtil.h"

COMPONENT(MatchMessageUI)

namespace {
constexpr StringId kComputerPlays{910379}, kTapPlay{910380};
constexpr int kWarningColor = 12;
}  // namespace

void MatchMessageUI::Describe(Fields& f) {
  FIELDS(label_Title, label_Message);
  METHOD(OnClose);
}

void MatchMessageUI::OnEnter(StateType state) {
  using enum StateType;
  bool isLive = gameMgr().isNetworkGame();
  bool isEmpty = curType == Type::None && !isAway;
  if (isEmpty || !isLive || IsBetween(state, StartWait, DefenseLineupInfo)) SetActive(false);
  if (!isLive || !IsBetween(state, PlayerStatusView, PitchAndSteal)) return;

  bool wasAway = std::exchange(isAway, gameMgr().gameInfo.checkInput);
  if (isAway && !wasAway) Show(kComputerPlays, kTapPlay, kWarningColor);

  // As a penalty for leaving matches, a user may only watch. In a simulated match, that makes no difference.
  if (Match::Instance::dataMgr->playType == Match::PlayType::Relay) return;
  Type type{gameMgr().gameInterface.paneltyType};
  if ((type != Type::Warning && type != Type::Panelty) || type == curType) return;
  curType = type;
  ShowPenalty();
}

void MatchMessageUI::ShowPenalty() {
  constexpr StringId kWarning{910371}, kPenalty{910372}, kPenaltyAhead{910373}, kMayOnlyWatch{910374};
  constexpr int kPenaltyColor = 15;
  if (curType == Type::Warning) return Show(kWarning, kPenaltyAhead, kWarningColor);
  Show(kPenalty, kMayOnlyWatch, kPenaltyColor);
}

void MatchMessageUI::Show(StringId title, StringId message, int color) {
  UIUtil::SetLabel(label_Title, title, ContentsColorTBL::GetUIColor(color));
  UIUtil::SetLabel(label_Message, message);
  SetActive(true);
}
