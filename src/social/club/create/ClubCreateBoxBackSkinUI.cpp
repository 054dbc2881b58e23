/*
 * Lets the user choose the pattern behind the club's emblem. `OnEnter` copies the emblem of the
 * given club, and each tap goes through `OnSkin`, which changes that copy and redraws the list and
 * the preview. The club itself is not altered here.
 */
#include "social/club/create/ClubCreateBoxBackSkinUI.h"

#include "engine/draw/Texture.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/WrapContent.h"
#include "social/club/ClubUtility.h"
#include "social/club/create/ClubCreateBoxEmblemListItemUI.h"
#include "social/club/create/ClubEmblemBackSkinTBL.h"
#include "social/club/widgets/ClubBaseUI.h"
#include "social/club/widgets/ClubBoxBaseFrameUI.h"

TEMPLATE("Club/Create/BackSkin", ClubCreateBoxBackSkinUI)

void ClubCreateBoxBackSkinUI::Describe(Fields& f) { FIELDS(skins, unit_Emblem); }

void ClubCreateBoxBackSkinUI::Init() {
  skins->onFill = {this, [this](Object& row, int, int index) {
                     // The index is only a place in the table; the skin is known by the `uID` of
                     // that row.
                     int id = At(ClubEmblemBackSkinTBL::Rows(), index).uID;
                     auto item = row.Get<ClubCreateBoxEmblemListItemUI>();
                     item->ShowColor(id, Club::Utility::GetEmblemBGColor(emblem.designColorID), false);
                     // The mark is worked out from `emblem` whenever a row is filled, so no row
                     // has to remember it.
                     item->ShowPicture(id, Club::Utility::GetEmblemBGSKin(id), id == emblem.skinID);
                     item->SetTextureColor(id == emblem.skinID);
                     item->onClick = {this, &ClubCreateBoxBackSkinUI::OnSkin};
                   }};
}

void ClubCreateBoxBackSkinUI::OnEnter(ClubBoxBaseFrameUI& boxUI, const Club::ClubBase& club) {
  constexpr StringId kPattern{970039}, kUseThis{970035}, kCancel{900082};
  boxUI.SetTitle(kPattern);
  boxUI.SetOKButtonName(kUseThis);
  boxUI.SetCancelButtonName(kCancel);
  emblem = club.emblem;
  // Without a colour the background is white, and no pattern can be seen on it.
  if (emblem.designColorID == 0) emblem.designColorID = 1;
  // An emblem without a skin starts with skin 1, while skin 4 stays 4. Going through `OnSkin` also
  // draws the list and the preview for the first time.
  OnSkin(std::max<int>(1, emblem.skinID));
}

void ClubCreateBoxBackSkinUI::OnSkin(int id) {
  // The id is stored in one byte, so ids in the table must not exceed 255.
  emblem.skinID = uint8_t(id);
  // The number of rows is the same each time; it is set again so that the rows are filled with the
  // new choice.
  skins->SetCount(Count(ClubEmblemBackSkinTBL::Rows()));
  unit_Emblem->SetClubEmblem(emblem);
}
