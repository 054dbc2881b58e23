#pragma once

#include "cards/staff/StaffTypes.h"
#include "league/UnitEnum.h"

class Label;
class Picture;
class Sprite;
class StaffBase;
class Texture;
struct StaffDefineKindData;
namespace Unit {
class EffectStaffCardBGUI;
}

/// The pictures and colours of staff cards; without a card the names are empty.
namespace StaffCard::Utility {

/// The photo, or a silhouette if there is none.
Ptr<Texture> GetCardTexture(const Ptr<StaffBase>& staff);
void SetStaffPhoto(const Ref<Picture>& photo, const Ptr<StaffBase>& staff);
/// Leaves the picture alone for an unknown staff member.
void SetStaffPhoto(const Ref<Picture>& photo, int staffID);

std::string GetFrontBGName(const Ptr<StaffBase>& staff, bool bSmall);
std::string GetBackBGName(const Ptr<StaffBase>& staff);
std::string GetResourcePath_EffectCardBG(const StaffDefineKindData& data, UnitEnum::CardKind kindType);
/// The effect behind staff cards, as a template to copy.
Ref<Unit::EffectStaffCardBGUI> GetEffectCardBG(bool bSmall);
std::string GetBorderBGName(const Ptr<StaffBase>& staff, UnitEnum::Size cardSize);
std::string GetSmallCardBottomBGName(const Ptr<StaffBase>& staff);
std::string GetPositionSmallIcon(Staff::Position pos);

/// Shows by how much a staff member helps the growth of cards; hides the group if `staff` is null.
void ShowTeamEffect(const Ref<Object>& group, const Ref<Sprite>& icon, const Ref<Label>& label,
                    const Ptr<StaffBase>& staff);

}  // namespace StaffCard::Utility
