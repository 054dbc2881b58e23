/*
 * Fills a card view with the worn equipment, slot by slot, and reports clicks and long presses.
 * `Apply` draws the card and passes its equipment to `SetEquipIcons`, which looks up each slot
 * through `FindEquipUnit`. The press handlers share `isPress`, which makes `OnCardClick` ignore a
 * click that belongs to a long press.
 */
#include "cards/lists/PlayerSelectPlayerInfoItemUI.h"

#include "app/sound/AppSound.h"
#include "cards/CardEquipment.h"
#include "cards/equipment/EquipListTBL.h"
#include "cards/equipment/widgets/EquipGradeIconItemUI.h"
#include "cards/lists/ListTypePlayerCardUI.h"
#include "cards/widgets/PlayerBaseUI.h"
#include "ui/controls/ToolTip.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("TeamManage/PlayerSelectPlayerInfoItemUI", PlayerSelectPlayerInfoItemUI)

const EquipUnit* PlayerSelectPlayerInfoItemUI::IsValidEquip(EquipType type, const Worn& list) {
  for (const EquipUnit* unit : list) {
    if (unit->equipData && unit->equipData->enum_EquipType() == type) return unit;
  }
  return nullptr;
}

const EquipUnit* PlayerSelectPlayerInfoItemUI::FindEquipUnit(int index, bool isPitcher, const Worn& list) {
  using enum EquipType;
  static constexpr std::array kBatter{BatterGoggles, Bat, BatterGlove, BatterDefGlove, AnkleGuard, BatterSpikes};
  static constexpr std::array kPitcher{PitcherGoggles, PitcherBubblegum, PitcherNecklace,
                                       PitcherGlove,   PitcherRosinbag,  PitcherSpikes};
  // Both arrays have six entries, so this one check covers pitchers as well.
  if (!HasIndex(kBatter, index)) return nullptr;
  EquipType type = isPitcher ? kPitcher[index] : kBatter[index];
  const EquipUnit* unit = IsValidEquip(type, list);
  // Slot 4 of a batter takes either guard, the ankle guard first. If just an `ElbowGuard` is worn,
  // index 4 returns that; for a pitcher, index 4 is `PitcherRosinbag` and has no substitute.
  return !unit && type == AnkleGuard ? IsValidEquip(ElbowGuard, list) : unit;
}

void PlayerSelectPlayerInfoItemUI::Describe(Fields& f) {
  CardUI::Describe(f);
  FIELDS(uiPlayerBase, uiEquipIcons, sprite_Selected, toolTip_RegisterBan);
  METHOD(OnCardClick);
  METHOD(OnLongPress);
  METHOD(OnLongPressRelease);
}

void PlayerSelectPlayerInfoItemUI::Apply(const Ptr<PlayerBase>& card) {
  CardUI::Apply(card);
  if (!card) return;
  ShowRegisterBan(toolTip_RegisterBan, *card);
  if (uiPlayerBase) uiPlayerBase->Apply(card);
  SetEquipIcons(*card);
}

void PlayerSelectPlayerInfoItemUI::SetEquipIcons(const PlayerBase& card) {
  Worn worn = card.GetEquipList();
  for (int index = 0; index < Count(uiEquipIcons); ++index) {
    // Slots without equipment are passed on as null, so their icons are updated too.
    uiEquipIcons[index]->Apply(card.equipment->setEquips, FindEquipUnit(index, card.isPitcher(), worn));
  }
}

void PlayerSelectPlayerInfoItemUI::SetSelected(bool on) { UIUtil::SetActive(sprite_Selected, on); }

void PlayerSelectPlayerInfoItemUI::OnCardClick() {
  // Reading the flag also clears it, so one long press suppresses one click at most.
  if (std::exchange(isPress, false) || (!onClick && !onClickUID)) return;
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  // Either callback may be unset here, so this relies on an empty `Callback` being callable.
  onClick(playerID());
  onClickUID(uniqueID());
}

void PlayerSelectPlayerInfoItemUI::OnLongPress() {
  isPress = true;
  // Without a press handler `isPress` stays set until the release or the next click; with one, it
  // is cleared before this method returns.
  if (!onPressEvent) return;
  onPressEvent(uniqueID());
  OnLongPressRelease();
}

void PlayerSelectPlayerInfoItemUI::OnLongPressRelease() {
  onReleaseEvent(uniqueID());
  isPress = false;
}
