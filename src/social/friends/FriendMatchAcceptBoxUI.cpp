#include "social/friends/FriendMatchAcceptBoxUI.h"

#include "app/text/TextUtility.h"
#include "cards/widgets/TeamMarks.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "league/TeamUtility.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("BoxUI/FriendMatchAcceptBoxUI", FriendMatchAcceptBoxUI)

using namespace Manage::Utility;

Ref<FriendMatchAcceptBoxUI> FriendMatchAcceptBoxUI::Open(const std::string& name, int teamNo) {
  constexpr StringId kInvitesYou{912216};
  auto box = MainUI::ActiveUI<FriendMatchAcceptBoxUI>(UI::FriendMatchAcceptBoxUI, "BoxUI/FriendMatchAcceptBoxUI");
  UIUtil::SetLabel(box->label_invite, GetStringFormat(kInvitesYou, AsTyped(name)));
  Unit::TeamMarks::SetSymbol(box->sprite_logo, GetTeamIDFromTeamNO(teamNo), UnitEnum::TeamSymbol::Symbol_64, false);
  UIUtil::SetColor(box->sprite_teamcolor, GetTeamSymbolColor(teamNo));
  return box;
}

void FriendMatchAcceptBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(label_invite, sprite_logo, sprite_teamcolor);
  METHOD(OnAccept);
  METHOD(OnCancel);
}

void FriendMatchAcceptBoxUI::Answer(bool isAccepted) {
  OnClose();
  onConfirm(isAccepted);
}
