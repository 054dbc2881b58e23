/*
 * Shows what one club member has earned and donated on each day of this week and the week before.
 * Open brings up the box and fills it from the server's weekly figures. Apply also keeps the
 * member, because a choice from the item's menu is later carried out on that stored user.
 */
#include "social/club/members/ClubDetailMemberInfoBoxUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "social/club/members/ClubMemberControllItemUI.h"
#include "social/club/members/MemberActions.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Club/BoxUI/ClubDetailMemberBoxUI", ClubDetailMemberInfoBoxUI)

using Net::GProtocol::MemberWeeklyInfo;

Ref<ClubDetailMemberInfoBoxUI> ClubDetailMemberInfoBoxUI::Open(const Net::GProtocol::MemberWeeklyInfos& infos) {
  auto box =
      MainUI::ActiveUI<ClubDetailMemberInfoBoxUI>(UI::ClubDetailMemberInfoBoxUI, "Club/BoxUI/ClubDetailMemberBoxUI");
  if (box) box->Apply(infos);
  return box;
}

void ClubDetailMemberInfoBoxUI::Close() { MainUI::InactiveUI(UI::ClubDetailMemberInfoBoxUI); }

void ClubDetailMemberInfoBoxUI::Week::Describe(Fields& f) { FIELD(days); }

// Finds each day by its weekday, as the history may have gaps or another order. If it holds only
// weekday 3, the fourth label shows that day's value and the others show 0. The member pointer
// picks experience or donations, so one method serves all four rows.
void ClubDetailMemberInfoBoxUI::Week::Apply(const Days& history, int64_t MemberWeeklyInfo::* value) const {
  for (int weekday = 0; const Ref<Label>& label : days) {
    const auto* day = FindIf(history, [&](const auto& one) { return one.dayOfWeek() == weekday; });
    UIUtil::SetLabel(label, Manage::Utility::GetMoneyText(day ? day->*value : 0));
    ++weekday;
  }
}

void ClubDetailMemberInfoBoxUI::Describe(Fields& f) {
  FIELDS(myUserItem, dayNames, earned, earnedBefore, donated, donatedBefore);
  METHOD(OnClose);
}

void ClubDetailMemberInfoBoxUI::Init() {
  // The index must match dayOfWeek(), as in Week::Apply: 0 takes 970327, 1 takes 970321.
  constexpr std::array kDayNames{970327, 970321, 970322, 970323, 970324, 970325, 970326};
  for (int weekday = 0; const Ref<Label>& label : dayNames) UIUtil::SetLabel(label, StringId{At(kDayNames, weekday++)});
  myUserItem->onControll = {this, &ClubDetailMemberInfoBoxUI::OnMemeberControll};
}

bool ClubDetailMemberInfoBoxUI::Shuts() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  Close();
  return true;
}

void ClubDetailMemberInfoBoxUI::Apply(const Net::GProtocol::MemberWeeklyInfos& infos) {
  user = infos.user;
  myUserItem->Apply(user);
  earned.Apply(infos.currWeeklyInfo, &MemberWeeklyInfo::accExp);
  earnedBefore.Apply(infos.prevWeeklyInfo, &MemberWeeklyInfo::accExp);
  donated.Apply(infos.currWeeklyInfo, &MemberWeeklyInfo::donate);
  donatedBefore.Apply(infos.prevWeeklyInfo, &MemberWeeklyInfo::donate);
}

void ClubDetailMemberInfoBoxUI::OnMemeberControll(ClubMemberControllMenuType type, int /*userKey*/) {
  // Passes the stored user instead of the key, and Close so that the action can shut this box.
  Club::DoWithMember(type, user, &Close);
}
