/*
 * Chooses the pictures, sprite names and effects that draw a staff card. Some names are put
 * together from a stem and a suffix for the staff position, others come from the position's row in
 * StaffDefineKindTBL. Without a staff member the names come back empty, while the photo falls back
 * to a dummy.
 */
#include "cards/staff/StaffCardUtility.h"

#include "app/assets/AssetLoader.h"
#include "cards/resources/CardUtility.h"
#include "cards/staff/StaffBase.h"
#include "cards/staff/StaffDefineKindTBL.h"
#include "cards/staff/StaffUtility.h"
#include "cards/widgets/CardEffects.h"
#include "engine/draw/Texture.h"
#include "engine/ui/Picture.h"
#include "ui/screens/UIUtil.h"

namespace StaffCard::Utility {

static std::string RoleSuffix(Staff::Position pos) {
  // A position outside the four entries gives the empty string, like position 0.
  return AtOrEmpty(std::array<std::string, 4>{"", "_m", "_p", "_b"}, pos);
}

static std::string RoleSprite(const char* stem, Staff::Position pos) {
  // Position 1 with the stem BAR gives BAR_m; a position without a suffix gives no sprite name
  // rather than a bare stem.
  return RoleSuffix(pos).empty() ? "" : stem + RoleSuffix(pos);
}

static const StaffDefineKindData* KindOf(const Ptr<StaffBase>& staff) {
  // Null for a missing staff member and for a position without a row alike, so callers need one
  // check for both.
  return staff ? StaffDefineKindTBL::GetKindData(staff->staffPosition()) : nullptr;
}

Ptr<Texture> GetCardTexture(const Ptr<StaffBase>& staff) {
  auto load = [](const std::string& name) { return AssetLoader::LoadAsset<Texture>("Texture/StaffPhoto/" + name); };
  Ptr<Texture> photo = staff && !staff->photo().empty() ? load(staff->photo()) : nullptr;
  // Loaded when there is no staff member, no photo path, or the photo itself could not be loaded.
  return photo ? photo : load("Common/00000_Staff_Dummy");
}

void SetStaffPhoto(const Ref<Picture>& photo, const Ptr<StaffBase>& staff) {
  if (photo) photo->texture = GetCardTexture(staff);
}

void SetStaffPhoto(const Ref<Picture>& photo, int staffID) {
  // An unknown id leaves the old picture in place, whereas the overload above shows the dummy for
  // a null staff.
  if (Ptr<StaffBase> staff = StaffBase::BuildCard(0, staffID)) SetStaffPhoto(photo, staff);
}

std::string GetFrontBGName(const Ptr<StaffBase>& staff, bool bSmall) {
  const StaffDefineKindData* kind = KindOf(staff);
  return !kind ? "" : bSmall ? kind->smallBG : kind->frontBG;
}

std::string GetBackBGName(const Ptr<StaffBase>& staff) {
  const StaffDefineKindData* kind = KindOf(staff);
  return kind ? kind->backBG : "";
}

std::string GetResourcePath_EffectCardBG(const StaffDefineKindData& data, UnitEnum::CardKind kindType) {
  return kindType == UnitEnum::CardKind::SmallCard ? data.smallEffectPrefab : data.frontEffectPrefab;
}

Ref<Unit::EffectStaffCardBGUI> GetEffectCardBG(bool bSmall) {
  auto root =
      AssetLoader::LoadAsset<Object>("UIPlayerCard", Format("CardEffect/Eff_StaffCardBG_{0}", bSmall ? "S" : "L"));
  return root ? root->GetInChildren<Unit::EffectStaffCardBGUI>() : nullptr;
}

std::string GetBorderBGName(const Ptr<StaffBase>& staff, UnitEnum::Size cardSize) {
  if (!staff) return {};
  // Unlike RoleSprite, this keeps the stem without a suffix: position 0 gives STROK_S or STROK_L.
  return "STROK" + RoleSuffix(staff->staffPosition()) + (cardSize == UnitEnum::Size::Small ? "_S" : "_L");
}

std::string GetSmallCardBottomBGName(const Ptr<StaffBase>& staff) {
  return staff ? RoleSprite("BAR", staff->staffPosition()) : "";
}

std::string GetPositionSmallIcon(Staff::Position pos) { return RoleSprite("YEAR", pos); }

void ShowTeamEffect(const Ref<Object>& group, const Ref<Sprite>& icon, const Ref<Label>& label,
                    const Ptr<StaffBase>& staff) {
  // Without staff the whole group is hidden, so the old icon and label needn't be cleared.
  group->SetActive(bool(staff));
  if (!staff) return;
  Card::Utility::SetCardIcon(icon, GetPositionSmallIcon(staff->staffPosition()));
  UIUtil::SetLabel(label, Staff::StaffUtility::GetTeamEffDesc_Upgrade(staff));
}

}  // namespace StaffCard::Utility
