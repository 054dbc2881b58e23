/*
 * Shows the options of one choice and writes the tapped one into the player. The options are read
 * again at each opening, because they can depend on earlier choices, while the item widgets are
 * kept and reused. On a tap the option is stored before the owner is told, so the owner's callback
 * already sees the changed player.
 */
#include "crafting/myplayer/creation/MyPlayerItemListUI.h"

#include "app/sound/AppSound.h"
#include "crafting/myplayer/creation/MyPlayerConvertUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Legend/MyPlayer/MyPlayerSelectItemUI", MyPlayerSelectItemUI)
COMPONENT(MyPlayerItemListUI)

namespace Convert = MyPlayer::MyPlayerConvertUtility;

namespace {
constexpr StringId kRandomName{940533};
}

void MyPlayerSelectItemUI::Describe(Fields& f) {
  FIELD(label_Content);
  METHOD(OnClickItem);
}

void MyPlayerSelectItemUI::Apply(int option, StringId name) {
  index = option;
  UIUtil::SetLabel(label_Content, name);
}

void MyPlayerItemListUI::Apply(MyCostumeType type) {
  SetActive(!isActive());
  if (!isActive()) return;
  selectType = type;
  auto [options, isRandom] = Convert::ConversionData(type);
  names = std::move(options);
  // With a "random" entry, first is -1: five names give 5 + 1 = 6 items, with the indexes -1 to 4.
  // Without it there are five items, 0 to 4.
  int first = isRandom ? MyPlayerSelectItemUI::kRandom : 0, count = Count(names) - first;
  // Items are added but never removed; after a longer list, the loop below hides those that are
  // left over.
  while (Count(items) < count) {
    auto prefab = LoadTemplate<MyPlayerSelectItemUI>("Legend/MyPlayer/MyPlayerSelectItemUI");
    items.push_back(Instantiate(prefab, object()));
    items.back()->onClickItem = {this, &MyPlayerItemListUI::OnClickItem};
  }
  for (int i = 0; i < Count(items); ++i) {
    items[i]->SetActive(i < count);
    int index = first + i;
    if (i < count) items[i]->Apply(index, index < 0 ? kRandomName : names[index]);
  }
}

void MyPlayerItemListUI::OnClickItem(int index) {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  // "Random" becomes a real index only for this call. The callback below still gets -1, so the
  // draw isn't shown.
  Convert::FindData(selectType, index < 0 ? Convert::RandomIndex(selectType) : index);
  // The list stays open for the player's looks, so that the user can try several.
  if (selectType < MyCostumeType::FACE) OnClose();
  onClickItem(index < 0 ? StringId{-1} : names[index]);
}
