/*
 * Writes a club's data into the labels and pictures of a layout. Apply passes each value to its
 * own setter, and the setters can also be called alone to update one part. The ranking isn't part
 * of Apply, so whoever wants it calls SetRanking.
 */
#include "social/club/widgets/ClubBaseUI.h"

#include "app/text/TextUtility.h"
#include "cards/widgets/TeamMarks.h"
#include "engine/draw/Texture.h"
#include "social/club/ClubBase.h"
#include "social/club/ClubUtility.h"
#include "ui/screens/UIUtil.h"

namespace Unit {

COMPONENT(ClubBaseUI)

static std::string Points(int64_t value) { return Format("{0} P", Manage::Utility::GetMoneyText(value)); }

void ClubBaseUI::Describe(Fields& f) { FIELDS(clubBase, clubEmblem, clubDetail); }

void ClubBaseUI::Apply(const Club::ClubBase& club) {
  SetClubName(club.clubName);
  SetClubLevel(club.level);
  SetClubAccEXp(club.clubExp);
  SetClubActionPoint(club.actionPoint);
  SetClubTeamPower(club.teampower);
  SetClubMemCount(club.curMemberCnt);
  SetClubNation(club.nationNO, true);
  SetClubMaxMemCount(club.maxMemberCnt);
  SetClubEmblem(club.emblem);
  SetClubDescription(club.description);
  SetClubCreateTime(club.createTime);
}

void ClubBaseUI::SetClubName(std::string_view name) {
  // An empty name hides the label, and a later name shows it again, so a reused widget recovers by
  // itself.
  UIUtil::SetActive(UIUtil::SetLabel(clubBase.label_ClubName, AsTyped(name)), !name.empty());
}

void ClubBaseUI::SetClubLevel(int level) {
  // Level 0 counts as no level and hides the label instead of showing "0".
  UIUtil::SetActive(UIUtil::SetLabel(clubBase.label_ClubLevel, std::to_string(level)), level != 0);
}

// The accumulated experience goes to `label_AccExp`, while the action points below go to
// `label_Exp`, despite that label's name.
void ClubBaseUI::SetClubAccEXp(int64_t exp) { UIUtil::SetLabel(clubBase.label_AccExp, Points(exp)); }

void ClubBaseUI::SetClubActionPoint(int64_t point) { UIUtil::SetLabel(clubBase.label_Exp, Points(point)); }

void ClubBaseUI::SetClubTeamPower(int power) {
  UIUtil::SetLabel(clubBase.label_ClubOverall, Manage::Utility::GetMoneyText(power));
}

void ClubBaseUI::SetClubMemCount(uint32_t count) {
  UIUtil::SetLabel(clubBase.label_ClubMemCount, std::to_string(count));
}

void ClubBaseUI::SetClubMaxMemCount(uint32_t count) {
  UIUtil::SetLabel(clubBase.label_ClubMaxMemCount, std::to_string(count));
}

void ClubBaseUI::SetRanking(int ranking) { UIUtil::SetLabel(clubBase.label_Ranking, std::to_string(ranking)); }

void ClubBaseUI::SetClubNation(int nationNO, bool pixelPerfect) {
  TeamMarks::SetNation(clubBase.sprite_Nation, nationNO, pixelPerfect);
}

// An emblem has three independent parts: icon, background colour and background skin. In each, id
// 0 stands for nothing chosen and skips the lookup: the two textures are cleared, and the colour
// becomes white. Clearing matters when a widget that showed another club is used again.
void ClubBaseUI::SetClubEmblem(const Club::Emblem& emblem) {
  SetClubEmblemIcon(emblem.iconID);
  SetClubEmblemBGColor(emblem.designColorID);
  SetClubEmblemBGSkin(emblem.skinID);
}

void ClubBaseUI::SetClubEmblemIcon(uint8_t id) {
  UIUtil::SetTexture(clubEmblem.texture_Icon, id == 0 ? nullptr : Club::Utility::GetEmblemIcon(id));
}

void ClubBaseUI::SetClubEmblemBGColor(uint8_t id) {
  UIUtil::SetColor(clubEmblem.sprite_Color, id == 0 ? Color::White() : Club::Utility::GetEmblemBGColor(id));
}

void ClubBaseUI::SetClubEmblemBGSkin(uint8_t id) {
  UIUtil::SetTexture(clubEmblem.texture_BG, id == 0 ? nullptr : Club::Utility::GetEmblemBGSKin(id));
}

void ClubBaseUI::SetClubDescription(std::string_view description) {
  UIUtil::SetLabel(clubDetail.label_ClubDesc, AsTyped(description));
}

void ClubBaseUI::SetClubCreateTime(DateTime time) {
  // Year, month and day in this fixed order; the time of day is left out.
  UIUtil::SetLabel(clubDetail.label_CreateTime, Format("{0}. {1}. {2}", time.year(), time.month(), time.day()));
}

}  // namespace Unit
