#include "match/presentation/notices/MatchMessageUI.h"

#include "match/core/GameManager.h"
#include "ui/look/ContentsColorTBL.h"
#include "ui/screens/UIUtil.h"

COMPONENT(MatchMessageUI)

void MatchMessageUI::Describe(Fields& f) {
  FIELDS(label_Title, label_Message);
  METHOD(OnClose);
}

void MatchMessageUI::OnEnter(StateType state) {
  using enum StateType;
  bool isLive = gameMgr().isNetworkGame();
  if (curType == Type::None || !isLive || IsBetween(state, StartWait, DefenseLineupInfo)) SetActive(false);
  if (!isLive || !IsBetween(state, PlayerStatusView, PitchAndSteal)) return;

  Type type{gameMgr().gameInterface.paneltyType};
  if ((type != Type::Warning && type != Type::Panelty) || type == curType) return;
  curType = type;
  SetMessage();
  SetActive(true);
}

void MatchMessageUI::SetMessage() {
  constexpr StringId kWarning{910371}, kPenalty{910372}, kPenaltyAhead{910373}, kMayOnlyWatch{910374};
  bool isWarning = curType == Type::Warning;
  UIUtil::SetLabel(label_Title, isWarning ? kWarning : kPenalty, ContentsColorTBL::GetUIColor(isWarning ? 12 : 15));
  UIUtil::SetLabel(label_Message, isWarning ? kPenaltyAhead : kMayOnlyWatch);
}
