/*
 * Fills the rows of a scrolling list from texts_ on request and reports taps by index.
 */
#include "team/recruit/search/TextChoiceListUI.h"

#include "app/sound/AppSound.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/WrapContent.h"
#include "ui/screens/UIUtil.h"

COMPONENT(TextChoiceListUI)

void TextChoiceListUI::Describe(Fields& f) { FIELD(rows); }

void TextChoiceListUI::Apply(std::vector<Text> texts, int chosen) {
  texts_ = std::move(texts);
  chosen_ = chosen;
  rows->onFill = {this, [this](Object& row, int, int index) { Fill(row, index); }};
  rows->SetCount(Count(texts_));
  constexpr int kRowsAbove = 3;
  // Keeps three rows visible above the chosen one: 10 jumps to row 7, while 2 or -1 jumps to row
  // 0.
  rows->JumpTo(std::max(0, chosen - kRowsAbove));
}

void TextChoiceListUI::Fill(Object& row, int index) {
  UIUtil::SetLabel(row, "label_Text", texts_[index]);
  UIUtil::SetActive(row.Find<Sprite>("sprite_Chosen"), index == chosen_);
  Event& clicked = row.Get<Button>()->onClick;
  // A row can be filled again for another index, so its previous handler has to go first.
  clicked.Clear();
  clicked.Add({this, [this, index] {
                 AppSound::PlayUISound(UIEffectSound::MenuSelect);
                 onClick(index);
               }});
}
