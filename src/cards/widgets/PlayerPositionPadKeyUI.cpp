/*
 * Runs one key of the pad: `Setting` stores the key and its callback, looks up the toggle and its
 * labels, and writes the name; later clicks report the key and the toggle's state to that
 * callback.
 */
#include "cards/widgets/PlayerPositionPadKeyUI.h"

#include "app/sound/AppSound.h"
#include "cards/utility/PlayerUtility.h"
#include "engine/ui/Toggle.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("TeamManage/PlayerPositionPadKeyUI", PlayerPositionPadKeyUI)

PlayerPosition PlayerPositionPadKeyUI::ConvertBy(KeyType key) {
  using enum PlayerPosition;
  // Indexed by `KeyType`, so it must keep that order: `SS` is 8 and finds `SS`. The three groups
  // come first as `None`, and `Max`, at 15, is out of range.
  static constexpr std::array kPositions{None, None, None, DH, C, FB, SB, TB, SS, LF, CF, RF, SP, RP, CP};
  return HasIndex(kPositions, ToInt(key)) ? kPositions[ToInt(key)] : None;
}

void PlayerPositionPadKeyUI::Describe(Fields& f) { METHOD(OnClickPad); }

void PlayerPositionPadKeyUI::Setting(KeyType key, dgOnClickPadKey click) {
  keyType = key;
  onClick = std::move(click);
  toggle = object().Get<Toggle>();
  label_toggle = object().Find<Label>("Label");
  label_Select = object().Find<Label>("Label_Select");
  // Comes last because it needs `keyType`, the toggle and both labels.
  SetPositionName();
}

void PlayerPositionPadKeyUI::SetPositionName() {
  static constexpr std::array kGroupNames{900401, 933135, 933136};
  Text name;
  if (HasIndex(kGroupNames, ToInt(keyType))) name = StringId{kGroupNames[ToInt(keyType)]};
  if (ConvertBy(keyType) != PlayerPosition::None) name = Manage::Utility::GetPositionNameENG(ConvertBy(keyType));
  if (!toggle || name.empty()) return;
  UIUtil::SetLabel(label_toggle, name);
  UIUtil::SetLabel(label_Select, name);
}

bool PlayerPositionPadKeyUI::isSelected() const { return toggle && toggle->value(); }

void PlayerPositionPadKeyUI::OnClickPad() {
  if (!toggle) return;
  AppSound::PlayUISound(UIEffectSound::Ok);
  onClick(keyType, toggle->value());
}

void PlayerPositionPadKeyUI::OnValuePad(bool value) {
  // Sets the state from code; unlike `OnClickPad`, this method plays no sound and does not call
  // `onClick`.
  if (toggle) toggle->SetQuietly(value);
}
