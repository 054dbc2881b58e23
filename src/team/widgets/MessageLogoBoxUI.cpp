/*
 * Asks the user a question about a team and hands the answer to the callback in the message. Open
 * fills the box through Apply; both buttons, closing and breaking off then end in OnMessage, which
 * hides the box and reports the answer.
 */
#include "team/widgets/MessageLogoBoxUI.h"

#include "app/sound/AppSound.h"
#include "engine/draw/Texture.h"
#include "engine/scene/FieldList.h"
#include "league/TeamUtility.h"
#include "league/tables/TeamGroupTBL.h"
#include "league/tables/TeamListTBL.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

using namespace Manage::Utility;

TEMPLATE("BoxUI/MessageLogoBox", MessageLogoBoxUI)

Ref<MessageLogoBoxUI> MessageLogoBoxUI::Open(int teamID, const BoxMessage& message) {
  // Must come before Apply, which overwrites onMessage: otherwise whoever asked the earlier
  // question would get no answer.
  if (auto waiting = MainUI::GetUI<MessageLogoBoxUI>(UI::MessageLogoBox)) waiting->Break();
  auto box = MainUI::ActiveUI<MessageLogoBoxUI>(UI::MessageLogoBox, "BoxUI/MessageLogoBox");
  if (box) box->Apply(teamID, message);
  return box;
}

void MessageLogoBoxUI::Describe(Fields& f) {
  FIELDS(uiTitle, uiMessage, labelok, labelcancel, label_teamName, texture_logo, sprite_Teamcolor);
  METHOD(OnOk);
  METHOD(OnCancel);
}

bool MessageLogoBoxUI::Shuts() {
  OnCancel();
  return true;
}

void MessageLogoBoxUI::OnOk() {
  OnMessage(MsgID::Ok);
  AppSound::PlayUISound(UIEffectSound::Ok);
}

void MessageLogoBoxUI::OnCancel() {
  OnMessage(MsgID::Cancel);
  AppSound::PlayUISound(UIEffectSound::Cancel);
}

void MessageLogoBoxUI::OnMessage(MsgID msgID) {
  // Hidden before the callback runs, so that a callback which opens this box again does not have
  // it hidden afterwards.
  SetActive(false);
  onMessage.CallOnce(msgID);
}

void MessageLogoBoxUI::Apply(int teamID, const BoxMessage& message) {
  constexpr StringId kNotice{900088}, kOk{900081}, kCancel{900082};
  onMessage = message.onMsg;
  // Texts left empty in the message fall back to the standard ones.
  UIUtil::SetLabel(uiTitle, message.title.empty() ? kNotice : message.title);
  UIUtil::SetLabel(uiMessage, message.msg);
  UIUtil::SetLabel(labelok, message.ok.empty() ? kOk : message.ok);
  UIUtil::SetLabel(labelcancel, message.cancel.empty() ? kCancel : message.cancel);

  const TeamListData* team = TeamListTBL::GetData(teamID);
  // For an unknown team the question still works, as texts and callback are already set; only
  // emblem, name and colour stay as they were.
  if (!team) return;
  const TeamGroupData* club = TeamGroupTBL::GetData(team->teamNo);
  UIUtil::SetTexture(texture_logo, GetTeamEmblemTexture(team->teamLogo_Temp02));
  UIUtil::SetLabel(label_teamName, club ? StringId{club->teamNameFullNo} : Text());
  UIUtil::SetColor(sprite_Teamcolor, GetTeamSubColor(team->teamNo));
}
