#include "modes/season/derby/screens/SeasonHRDerbyBoxes.h"

#include "app/sound/AppSound.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/derby/HRDerbyManager.h"
#include "modes/season/derby/screens/HRDerbyRoundUIs.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Season/SeasonHRDerbyStartBoxUI", SeasonHRDerbyStartBoxUI)
TEMPLATE("Season/SeasonHRDerbyResultBoxUI", SeasonHRDerbyResultBoxUI)

static const Season::HRDerbyManager& derby() { return *SeasonManager::Inst().events.hrDerbyMgr; }

void SeasonHRDerbyBracketBoxUI::Describe(Fields& f) { FIELD(uiRoundUIs); }

void SeasonHRDerbyBracketBoxUI::Apply(dgMsgInvoke onMsg, bool isAnim) {
  onMessage = std::move(onMsg);
  isAnim ? uiRoundUIs->ApplyRounds(derby().rounds) : uiRoundUIs->ApplyRounds(derby().rounds, true);
}

void SeasonHRDerbyBracketBoxUI::OnMessage(UIEffectSound sound, MsgID id) {
  AppSound::PlayUISound(sound);
  SetActive(false);
  std::exchange(onMessage, {})(id);
}

void SeasonHRDerbyStartBoxUI::Open(dgMsgInvoke onMsg) {
  if (auto box =
          MainUI::ActiveUI<SeasonHRDerbyStartBoxUI>(UI::SeasonHRDerbyStartBoxUI, "Season/SeasonHRDerbyStartBoxUI"))
    box->Apply(std::move(onMsg), true);
}

void SeasonHRDerbyStartBoxUI::Describe(Fields& f) {
  SeasonHRDerbyBracketBoxUI::Describe(f);
  f("OnOk", this, [this] { OnMessage(UIEffectSound::Ok, MsgID::Ok); });
  f("OnCancel", this, [this] { Shuts(); });
}

bool SeasonHRDerbyStartBoxUI::Shuts() {
  OnMessage(UIEffectSound::Cancel, MsgID::Cancel);
  return true;
}

void SeasonHRDerbyResultBoxUI::Open(dgMsgInvoke onMsg, bool isAnim) {
  constexpr std::array kByRoundsWon{911715, 911714, 911713, 911712, 911712};
  auto box =
      MainUI::ActiveUI<SeasonHRDerbyResultBoxUI>(UI::SeasonHRDerbyResultBoxUI, "Season/SeasonHRDerbyResultBoxUI");
  if (!box) return;
  box->Apply(std::move(onMsg), isAnim);
  int won = derby().info.resultRound();
  UIUtil::SetLabel(box->label_result, StringId{kByRoundsWon[HasIndex(kByRoundsWon, won) ? won : 0]},
                   CustomColor::Color_20);
}

void SeasonHRDerbyResultBoxUI::Describe(Fields& f) {
  SeasonHRDerbyBracketBoxUI::Describe(f);
  FIELD(label_result);
  f("OnOk", this, [this] { Shuts(); });
}

bool SeasonHRDerbyResultBoxUI::Shuts() {
  OnMessage(UIEffectSound::Cancel, MsgID::Ok);
  return true;
}
