/*
 * Builds a staff card from a front and a back face, of which one is active at a time. `Apply`
 * loads each face from its template on first use and reuses it for later cards.
 */
#include "cards/staff/widgets/StaffDualCardUI.h"

#include "engine/layout/Template.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("PlayerCard/DualCard_Staff", StaffDualCardUI)

void StaffDualCardUI::Describe(Fields& f) { METHOD(OnCardClick); }

void StaffDualCardUI::Apply(const Ptr<StaffBase>& staff) {
  StaffCardUI::Apply(staff);
  auto show = [&](Ref<StaffCardUI>& face, std::string_view path) {
    if (!face) face = UIUtil::GetFromTemplate<StaffCardUI>(object(), LoadTemplate(path), true);
    face->Apply(staffBase);
    // Touches are handled by this widget's `OnCardClick`, not by the faces.
    face->SetEnableCollider(false);
  };
  show(frontCard, "PlayerCard/FrontCard_Staff");
  show(backCard, "PlayerCard/BackCard_Staff");
  SetCardActive(true);
}

// Both faces get `Dest`, whatever type the caller passes.
void StaffDualCardUI::SetSelected(bool isActive, Card::SelectType) {
  for (const auto& face : {frontCard, backCard}) {
    if (face) face->SetSelected(isActive, Card::SelectType::Dest);
  }
}

void StaffDualCardUI::OnCardClick() { SetCardActive(frontCard && !frontCard->isActive()); }

void StaffDualCardUI::SetCardActive(bool isActive) {
  UIUtil::SetActive(frontCard, isActive);
  UIUtil::SetActive(backCard, !isActive);
}
