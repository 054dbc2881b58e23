#pragma once

#include "cards/PlayerEnums.h"
#include "team/staff/StaffTypes.h"
#include "ui/controls/UnitEnum.h"

class Picture;
class Sprite;
class StaffBase;
class Texture;
struct StaffDefineKindData;
namespace Unit {
class EffectStaffCardBGUI;
}

/// The pictures and colours of staff cards; no card gives the empty name.
namespace StaffCard::Utility {

/// The silhouette where there is no photo.
Ptr<Texture> GetCardTexture(const Ptr<StaffBase>& staff);
void SetStaffPhoto(const Ref<Picture>& photo, const Ptr<StaffBase>& staff);
/// Leaves the picture alone for an unknown staff member.
void SetStaffPhoto(const Ref<Picture>& photo, int staffID);

std::string GetFrontBGName(const Ptr<StaffBase>& staff, bool bSmall);
std::string GetBackBGName(const Ptr<StaffBase>& staff);
std::string GetResourcePath_EffectCardBG(const StaffDefineKindData& data, UnitEnum::CardKind kindType);
/// A template, to be copied.
Ref<Unit::EffectStaffCardBGUI> GetEffectCardBG(bool bSmall);
std::string GetBorderBGName(const Ptr<StaffBase>& staff, UnitEnum::Size cardSize);
std::string GetSmallCardBottomBGName(const Ptr<StaffBase>& staff);
std::string GetPositionSmallIcon(Staff::Position pos);
std::string GetStyleBGName(PlayStyle style, UnitEnum::Size cardSize);
/// Clear for no style.
Color GetPlayStyleColor(PlayStyle style);

/// A sprite without an atlas gets that of the card icons.
Ref<Sprite> SetCardIcon(const Ref<Sprite>& sprite, std::string_view name, bool refreshPixel = false);

}  // namespace StaffCard::Utility
