#include "social/club/create/ClubCreateBoxEmblemUI.h"

#include "engine/draw/Texture.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/WrapContent.h"
#include "social/club/ClubUtility.h"
#include "social/club/create/ClubCreateBoxEmblemListItemUI.h"
#include "social/club/create/ClubEmblemBackColorTBL.h"
#include "social/club/create/ClubEmblemDesignTBL.h"
#include "social/club/widgets/ClubBaseUI.h"
#include "social/club/widgets/ClubBoxBaseFrameUI.h"

TEMPLATE("Club/Create/Emblem", ClubCreateBoxEmblemUI)

void ClubCreateBoxEmblemUI::Describe(Fields& f) { FIELDS(icons, colors, unit_Emblem); }

void ClubCreateBoxEmblemUI::Init() {
  icons->onFill = {this, [this](Object& row, int, int index) {
                     int id = At(ClubEmblemDesignTBL::Rows(), index).uID;
                     auto item = row.Get<ClubCreateBoxEmblemListItemUI>();
                     item->ShowPicture(id, Club::Utility::GetEmblemIcon(id), id == emblemDummy.iconID);
                     item->onClick = {this, &ClubCreateBoxEmblemUI::OnIcon};
                   }};
  colors->onFill = {this, [this](Object& row, int, int index) {
                      const EmblemBackColorData& data = *At(colorsOfIcon, index);
                      auto item = row.Get<ClubCreateBoxEmblemListItemUI>();
                      item->ShowColor(data.uID, data.color, data.uID == emblemDummy.designColorID);
                      item->onClick = {this, &ClubCreateBoxEmblemUI::OnColor};
                    }};
}

void ClubCreateBoxEmblemUI::OnEnter(ClubBoxBaseFrameUI& boxUI, const Club::ClubBase& club) {
  constexpr StringId kEmblem{970034}, kUseThis{970035}, kCancel{900082};
  boxUI.SetTitle(kEmblem);
  boxUI.SetOKButtonName(kUseThis);
  boxUI.SetCancelButtonName(kCancel);
  emblemDummy = club.emblem;
  if (emblemDummy.iconID == 0) emblemDummy.iconID = 1;
  if (emblemDummy.designColorID == 0) emblemDummy.designColorID = 1;
  Show();
}

void ClubCreateBoxEmblemUI::Adjust(Club::ClubBase& club) {
  club.emblem.iconID = emblemDummy.iconID;
  club.emblem.designColorID = emblemDummy.designColorID;
}

void ClubCreateBoxEmblemUI::OnIcon(int id) {
  if (id == emblemDummy.iconID) return;
  emblemDummy.iconID = uint8_t(id);
  const EmblemBackColorData* first = ClubEmblemBackColorTBL::FindRow(&EmblemBackColorData::iconID, id);
  if (first) emblemDummy.designColorID = uint8_t(first->uID);
  Show();
}

void ClubCreateBoxEmblemUI::OnColor(int id) {
  emblemDummy.designColorID = uint8_t(id);
  Show();
}

void ClubCreateBoxEmblemUI::Show() {
  colorsOfIcon = ClubEmblemBackColorTBL::FindRows(&EmblemBackColorData::iconID, int(emblemDummy.iconID));
  icons->SetCount(Count(ClubEmblemDesignTBL::Rows()));
  colors->SetCount(Count(colorsOfIcon));
  unit_Emblem->SetClubEmblem(emblemDummy);
}
