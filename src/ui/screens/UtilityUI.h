#pragma once

class Grid;
class Texture;

GAME_ENUM(eEnchantType, int, None, Type1, Type2, Type3, Type4, Type5)
GAME_ENUM(ASSET_TYPE, int, Texture_Icon, Texture_Banner, Texture_Logo, Texture_Photo, Texture_ItemIcon, Texture_Guide,
          Texture_StaffRoll, Texture_Emoticon)

/// Small functions that many screens need.
namespace UtilityUI {

constexpr int nMaxRecharter = 30, nMaxOverall = 150;

/// The alternating background of a list's rows.
std::string GetSlotBG(int listIndex);
eEnchantType GetEnchantStateType(int enchant);
void ClearGridList(const Ref<Grid>& grid);
/// Null for photos and item icons.
Ptr<Texture> GetTextureByType(ASSET_TYPE eType, std::string_view strIconName);

}  // namespace UtilityUI
