/*
 * Fills the card of one level from two sources: the info says how far the user has come, and the
 * table row gives the name, the icon and the opening terms. Apply has to run before SetSelect,
 * because the colour of the icon depends on the lock that Apply works out.
 */
#include "modes/season/create/SeasonLevelSelectListItem.h"

#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Sprite.h"
#include "engine/ui/Tween.h"
#include "league/tables/SeasonSettingDifficultTBL.h"
#include "modes/season/CreateInfo.h"
#include "modes/season/create/SeasonRecommendInfoUI.h"
#include "modes/season/widgets/SeasonCaptions.h"
#include "ui/look/AppAtlas.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Season/Item/LevelCard", SeasonLevelSelectListItem)

void SeasonLevelSelectListItem::Describe(Fields& f) {
  FIELDS(sprite_SeasonIcon, sprite_PrevSeasonIcon, label_SeasonLevel, label_Round, label_OpenDesc, uiRecommend,
         go_LockGroup, go_SelectGroup);
  METHOD(OnClickItem);
}

void SeasonLevelSelectListItem::Apply(const Season::CreateBaseInfo& info, const SeasonSettingDifficult& row) {
  level = info.difficult;
  isOpen = info.isOpenSeason == 1;
  // With an openTermsValue of 3, two victories leave the card locked and three unlock it.
  isLocked = info.victoryCount < row.openTermsValue;
  go_LockGroup->SetActive(isLocked);
  UIUtil::SetLabel(label_SeasonLevel, StringId{row.nameStringID});
  UIUtil::SetLabel(label_Round, Season::Captions::LevelLength(level));
  uiRecommend->Apply(level);
  AppAtlas::Utility::SetGradeEmblemAtlas(sprite_SeasonIcon, row.difficultIconName, IconSize::IconSize_128);

  // openTerms is the level that opens this one. Without such a level, or without a row for it, its
  // icon is hidden.
  const SeasonSettingDifficult* opener = row.openTerms > 0 ? SeasonSettingDifficultTBL::Find(row.openTerms) : nullptr;
  UIUtil::SetActive(sprite_PrevSeasonIcon, opener != nullptr);
  if (opener)
    AppAtlas::Utility::SetGradeEmblemAtlas(sprite_PrevSeasonIcon, opener->difficultIconName, IconSize::IconSize_64);

  UIUtil::SetActive(label_OpenDesc, row.openTermsStringID != -1);
  const std::string& terms = Manage::Utility::GetString(row.openTermsStringID);
  int needed = row.openTermsValue;
  // If one victory is enough, the text is used as it stands. Otherwise it gets the target, the
  // victories so far and the target again, such as 3, 1 and 3.
  UIUtil::SetLabel(label_OpenDesc, needed == 1 ? terms : Format(terms, needed, info.victoryCount, needed));
}

void SeasonLevelSelectListItem::SetSelect(bool isSelected) {
  go_SelectGroup->SetActive(isSelected);
  RefreshBackgroundEffect(isSelected);
}

void SeasonLevelSelectListItem::RefreshBackgroundEffect(bool bSelected) {
  // The selected card's icon goes to full size, the others to 0.8 of it.
  TweenScale::Begin(sprite_SeasonIcon->object(), 0.15f, Vec3(bSelected ? 1 : 0.8f));
  UIUtil::SetColor(sprite_SeasonIcon, isLocked ? CustomColor::Color_09 : CustomColor::Color_07);
}
