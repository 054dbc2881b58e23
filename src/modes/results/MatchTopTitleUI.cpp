/*
 * Fills the title bar of a match screen. ApplyTitle sets the main title and then one of two
 * subtitles, and both subtitle overloads first hide the other's root, so the two never show
 * together. The overloads with loose arguments pack them into an active info and pass it on.
 */
#include "modes/results/MatchTopTitleUI.h"

#include "ui/screens/UIUtil.h"

TEMPLATE("Match/MatchTopTitleUI", MatchTopTitleUI)

static void ShowUser(const Ref<Unit::TeamInfoUI>& widget, const std::string& name, int flag) {
  if (!widget) return;
  widget->SetUserName(name);
  widget->SetUserNation(flag, true);
}

void MatchTopTitleUI::ApplyTitle(const TitleInfo& info) {
  ApplyMainTitle(info.mainInfo);
  // The two users win if both infos are active. If neither is, the normal overload runs and hides
  // both subtitles.
  info.matchInfo.active ? ApplySubTitle(info.matchInfo) : ApplySubTitle(info.normalInfo);
}

void MatchTopTitleUI::ApplyMainTitle(const MainInfo& info) {
  UIUtil::SetActive(mainTitle.root, info.active());
  UIUtil::SetLabel(mainTitle.label_Title, info.title);
  // Without a colour the sprite is hidden, so a colour from an earlier title can't remain.
  UIUtil::SetActive(mainTitle.sprite_Color, info.color.has_value());
  if (info.color) UIUtil::SetColor(mainTitle.sprite_Color, *info.color);
}

void MatchTopTitleUI::ApplySubTitle(const NormalInfo& info) {
  UIUtil::SetActive(matchSubTitle.root, false);
  UIUtil::SetActive(normalSubTitle.root, info.active);
  UIUtil::SetLabel(normalSubTitle.label_left, info.leftInfo);
  UIUtil::SetLabel(normalSubTitle.label_right, info.rightInfo);
}

void MatchTopTitleUI::ApplySubTitle(const MatchInfo& info) {
  UIUtil::SetActive(normalSubTitle.root, false);
  UIUtil::SetActive(matchSubTitle.root, info.active);
  // The names and flags keep their old values here, which doesn't show because the root is hidden.
  if (!info.active) return;
  ShowUser(matchSubTitle.awayTeam, info.awayName, info.awayFlag);
  ShowUser(matchSubTitle.homeTeam, info.homeName, info.homeFlag);
}

void MatchTopTitleUI::ApplySubTitle(std::string left, std::string right) {
  ApplySubTitle(NormalInfo{true, std::move(left), std::move(right)});
}

void MatchTopTitleUI::ApplySubTitle(std::string awayName, int awayFlag, std::string homeName, int homeFlag) {
  ApplySubTitle(MatchInfo{true, std::move(awayName), awayFlag, std::move(homeName), homeFlag});
}
