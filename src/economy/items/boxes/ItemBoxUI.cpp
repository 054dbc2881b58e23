/*
 * Holds what the item message boxes share: filling in the texts and buttons, turning each way of
 * closing into one answer, and naming cards. Apply stores the caller's handler and shows the
 * buttons that the message type needs. Clicks and the back key all end in OnMessage, which a
 * subclass may extend. The name and cell helpers keep no state.
 */
#include "economy/items/boxes/ItemBoxUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/PlayerData.h"
#include "cards/utility/PlayerUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

using namespace Manage::Utility;

void ItemBoxUI::Describe(Fields& f) {
  FIELDS(label_Title, label_Message, OneBtn, TwoBtn);
  METHOD(OnClick_Ok);
  METHOD(OnClick_Cancel);
}

bool ItemBoxUI::Shuts() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  OnBreak();
  return true;
}

void ItemBoxUI::OnClick_Ok() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  OnMessage(MsgID::Ok);
}

void ItemBoxUI::OnClick_Cancel() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  OnMessage(MsgID::Cancel);
}

// Reads the answer from the button that Apply left visible. A message type that shows neither
// button therefore answers Cancel.
void ItemBoxUI::OnBreak() { OnMessage(OneBtn && OneBtn->activeSelf() ? MsgID::Ok : MsgID::Cancel); }

void ItemBoxUI::OnMessage(MsgID msgID) {
  SetActive(false);
  onMessage.CallOnce(msgID);
}

void ItemBoxUI::Apply(const BoxMessage& message) {
  constexpr int kOk = 900081, kCancel = 900082, kWarning = 900087, kNotice = 900088;
  // An empty text in the message means that the usual one is shown, so callers set only what
  // differs.
  auto textOr = [](const Text& text, int usual) { return text.empty() ? StringId{usual} : text; };
  onMessage = message.onMsg;
  UIUtil::SetActive(OneBtn, message.msgType == MsgType::Ok);
  UIUtil::SetActive(TwoBtn, message.msgType == MsgType::OkCancel);
  // Both button groups have a Label_Ok of their own, so the text goes to the group that is in use.
  UIUtil::SetLabel(message.msgType == MsgType::Ok ? OneBtn : TwoBtn, "Label_Ok", textOr(message.ok, kOk));
  UIUtil::SetLabel(TwoBtn, "Label_Cancel", textOr(message.cancel, kCancel));
  UIUtil::SetLabel(label_Title, textOr(message.title, message.notiType == NotiType::Alert ? kWarning : kNotice));
  // An empty message hides its label instead of leaving it there blank.
  UIUtil::SetActive(UIUtil::SetLabel(label_Message, message.msg), !message.msg.empty());
}

std::string ItemBoxUI::PlayerCardName(const PlayerData& player, int64_t enchant, int rank, bool isAwakening) {
  constexpr StringId kNameWithEnchant{900436}, kNameAwakened{900438}, kNameWithRank{900437};
  // The name may have been typed by a user, for a player that they created.
  std::string year = GetPlayerSubYear(player.year), name = AsTyped(player.name());
  // The rank counts only at the top enchant level. Below kMaxEnchant a card of rank 2 is still
  // named by its enchant level, and so is a card at kMaxEnchant with rank 0. An awakened card is
  // named without its rank.
  if (enchant < kMaxEnchant || rank < 1) return GetStringFormat(kNameWithEnchant, year, name, enchant);
  return isAwakening ? GetStringFormat(kNameAwakened, year, name) : GetStringFormat(kNameWithRank, year, name, rank);
}

std::string ItemBoxUI::StaffCardName(std::string_view shortName, int grade) {
  constexpr StringId kNameWithGrade{900439};
  return GetStringFormat(kNameWithGrade, shortName, grade);
}

Ref<Object> ItemBoxUI::MakeCell(ITEM_BOX_OBJECT type, std::string_view playerPath, std::string_view itemPath) {
  // Max is a value of the enum but has no template, so it gives an empty reference.
  if (type != ITEM_BOX_OBJECT::player && type != ITEM_BOX_OBJECT::item) return {};
  return Instantiate(LoadTemplate(type == ITEM_BOX_OBJECT::player ? playerPath : itemPath));
}
