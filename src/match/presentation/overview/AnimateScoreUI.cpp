#include "match/presentation/overview/AnimateScoreUI.h"

#include "engine/ui/ClipPlayer.h"
#include "ui/screens/UIUtil.h"

namespace GameUI {

TEMPLATE("GamePlay/Overview/AnimateScoreUI", AnimateScoreUI)

/// The digit at this place of the score, counted from the right; empty if the score has fewer digits.
static std::string DigitOf(int score, int place) {
  std::string digits = std::to_string(std::max(score, 0));
  return place < Count(digits) ? digits.substr(digits.size() - 1 - place, 1) : "";
}

void AnimateScoreUI::Describe(Fields& f) {
  FIELD(item_Score);
  METHOD(OnAnimationEvent);
}

void AnimateScoreUI::Init(int score) {
  currScore = prevScore = score;
  for (int place = 0; const AnimateScoreItem& item : item_Score) {
    std::string digit = DigitOf(score, place++);
    item.gameObject->SetActive(!digit.empty());
    item.gameObject->Get<ClipPlayer>()->Rewind();
    item.label_Pre->SetText(digit);
    UIUtil::SetActive(item.label_Cur, false);
    UIUtil::SetActive(item.label_Eff, false);
  }
  Reposition();
}

void AnimateScoreUI::Apply(int score) {
  prevScore = std::exchange(currScore, score);
  if (prevScore == currScore) return;
  for (int place = 0; place < Count(item_Score); ++place) {
    const AnimateScoreItem& item = item_Score[place];
    item.gameObject->SetActive(!DigitOf(score, place).empty());
    item.label_Pre->SetText(DigitOf(prevScore, place));
    for (const Ref<Label>& label : {item.label_Cur, item.label_Eff})
      UIUtil::SetActive(UIUtil::SetLabel(label, ""), true);
    if (item.gameObject->activeSelf()) item.gameObject->Get<ClipPlayer>()->Play();
  }
}

void AnimateScoreUI::OnAnimationEvent() {
  for (int place = 0; place < Count(item_Score); ++place) {
    item_Score[place].label_Cur->SetText(DigitOf(currScore, place));
    item_Score[place].label_Eff->SetText(DigitOf(currScore, place));
  }
  Reposition();
}

void AnimateScoreUI::Reposition() {
  int highest = std::min(Count(std::to_string(std::max(currScore, 0))), Count(item_Score)) - 1;
  for (const AnimateScoreItem& item : item_Score)
    item.gameObject->localPosition.x = AtOrEmpty(item.float_Position, highest);
}

}  // namespace GameUI
