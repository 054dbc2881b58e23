#include "modes/season/derby/screens/SeasonHRDerbyBoxes.h"

#include "modes/season/SeasonManager.h"
#include "modes/season/derby/HRDerbyManager.h"
#include "modes/season/derby/screens/HRDerbyRoundUIs.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Season/SeasonHRDerbyStartBoxUI", SeasonHRDerbyStartBoxUI)
TEMPLATE("Season/SeasonHRDerbyResultBoxUI", SeasonHRDerbyResultBoxUI)

void SeasonHRDerbyBracketBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELD(uiRoundUIs);
}

void SeasonHRDerbyBracketBoxUI::Apply(bool isAnim) {
  isAnim ? uiRoundUIs->ApplyRounds(derbyMgr().rounds) : uiRoundUIs->ApplyRounds(derbyMgr().rounds, true);
}

void SeasonHRDerbyStartBoxUI::Open(Callback<> onOk) {
  auto box = MainUI::ActiveUI<SeasonHRDerbyStartBoxUI>(UI::SeasonHRDerbyStartBoxUI, "Season/SeasonHRDerbyStartBoxUI");
  if (!box) return;
  box->onOk = std::move(onOk);
  box->Apply(true);
}

void SeasonHRDerbyStartBoxUI::Describe(Fields& f) {
  SeasonHRDerbyBracketBoxUI::Describe(f);
  METHOD(OnOk);
}

void SeasonHRDerbyResultBoxUI::Open(Callback<> onOk, bool isAnim) {
  constexpr std::array kByRoundsWon{911715, 911714, 911713, 911712, 911712};
  auto box =
      MainUI::ActiveUI<SeasonHRDerbyResultBoxUI>(UI::SeasonHRDerbyResultBoxUI, "Season/SeasonHRDerbyResultBoxUI");
  if (!box) return;
  box->onOk = std::move(onOk);
  box->Apply(isAnim);
  int won = derbyMgr().info.resultRound();
  UIUtil::SetLabel(box->label_result, StringId{kByRoundsWon[HasIndex(kByRoundsWon, won) ? won : 0]},
                   CustomColor::Color_20);
}

void SeasonHRDerbyResultBoxUI::Describe(Fields& f) {
  SeasonHRDerbyBracketBoxUI::Describe(f);
  FIELD(label_result);
}

void SeasonHRDerbyResultBoxUI::OnClose() {
  PopupUI::OnClose();
  onOk.CallOnce();
}
