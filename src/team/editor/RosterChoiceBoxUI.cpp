/*
 * Builds a list of sort orders or filters and writes the tapped one straight into the caller's
 * variable. OpenSortUI and OpenFilterUI settle which keys to offer, and the template Open makes a
 * button for each, captioned by the CaptionOf overload for the key's type.
 */
#include "team/editor/RosterChoiceBoxUI.h"

#include "app/sound/AppSound.h"
#include "cards/utility/PlayerUtility.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "ui/screens/UIUtil.h"

COMPONENT(RosterChoiceBoxUI)

using namespace TeamManage;

namespace {

using namespace Manage::Utility;

Text CaptionOf(PlayerSortType key) {
  // The key is the index, so the names must stay in the order of PlayerSortType.
  constexpr int kNames[] = {925231, 925232, 925233, 925234, 900009, 900007, 900008};
  return StringId{At(kNames, key)};
}

Text CaptionOf(StaffSortType key) {
  // Ordered by StaffSortType, for the same reason.
  constexpr int kNames[] = {941010, 941011, 941012, 941013};
  return StringId{At(kNames, key)};
}

Text CaptionOf(StyleFilterType key) {
  constexpr StringId kAllStyles{941018};
  // The key is cast directly, so apart from All the values of StyleFilterType must match those of
  // PlayStyle.
  return key == StyleFilterType::All ? Text(kAllStyles) : GetPlayStyle(static_cast<PlayStyle>(key));
}

Text CaptionOf(PositionFilterType key) {
  constexpr StringId kCanPlayThere{925230}, kAllPitchers{925216}, kAllBatters{925217};
  // The three group filters stand for no single position, so they are answered before PositionOf
  // is asked.
  if (key == PositionFilterType::Usable) return kCanPlayThere;
  if (key == PositionFilterType::PosPitcher) return kAllPitchers;
  if (key == PositionFilterType::PosBatter) return kAllBatters;
  return Format("{0}({1})", GetPositionName(PositionOf(key)), GetPositionNameENG(PositionOf(key)));
}

}  // namespace

void RosterChoiceBoxUI::Describe(Fields& f) {
  FIELDS(go_Choices, itemPrefab);
  METHOD(Close);
}

template <class Key>
void RosterChoiceBoxUI::Open(Key& chosen, const std::vector<Key>& keys) {
  go_Choices->DestroyChildren();
  for (Key key : keys) {
    Ref<Object> item = Instantiate(itemPrefab, go_Choices);
    item->name = NameOf(key);
    item->Find("Lit")->SetActive(key == chosen);
    UIUtil::SetLabel(item, "label_Name", CaptionOf(key));
    // The button holds a reference to `chosen`, so that variable must live as long as the buttons
    // do; the key is copied, because the loop variable is gone by the time of the tap.
    item->Get<Button>()->onClick.Add({this, [this, &chosen, key] {
                                        AppSound::PlayUISound(UIEffectSound::MenuSelect);
                                        // Stored before both events, so listeners to onCloseEvent
                                        // and onChosen already read the new choice. onCloseEvent
                                        // comes first.
                                        chosen = key;
                                        Close();
                                        onChosen();
                                      }});
  }
  SetActive(true);
}

// Called without a tap on an item, this raises onCloseEvent alone and leaves the choice as it was.
void RosterChoiceBoxUI::Close() {
  SetActive(false);
  onCloseEvent();
}

Text RosterChoiceBoxUI::GetSortName(PlayerSortType type) { return CaptionOf(type); }

void RosterChoiceBoxUI::OpenSortUI(PlayerSortType& chosen, const std::vector<PlayerSortType>& keys) {
  Open(chosen, keys);
}

void RosterChoiceBoxUI::OpenSortUI(SetInfo& setInfo) {
  using enum PlayerSortType;
  using enum StaffSortType;
  if (!setInfo.isPlayer()) return Open(setInfo.staffSortType, {HighGrade, LowGrade, NewStaff, OldStaff});
  std::vector keys{HighOverall, LowOverall, NewPlayer, OldPlayer, Power};
  // The two contact orders are added for batters only.
  if (!setInfo.isPitcherType()) keys.insert(keys.end(), {RContact, LContact});
  Open(setInfo.sortType, keys);
}

void RosterChoiceBoxUI::OpenFilterUI(SetInfo& setInfo) {
  using enum PositionFilterType;
  using enum StyleFilterType;
  if (!setInfo.isPlayer()) return Open(setInfo.staffFilterType, {All, RED, BLUE, GREEN, YELLOW});
  if (setInfo.isPitcherType()) return Open(setInfo.filterType, {PosPitcher, PosSP, PosRP, PosCP});
  std::vector keys{PosBatter, PosC, Pos1B, Pos2B, Pos3B, PosSS, PosLF, PosCF, PosRF, PosDH};
  // This filter needs a position to refer to, so it is offered only while a destination card is
  // picked.
  if (setInfo.isDestCard()) keys.push_back(Usable);
  Open(setInfo.filterType, keys);
}
