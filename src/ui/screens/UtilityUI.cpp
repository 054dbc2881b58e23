#include "ui/screens/UtilityUI.h"

#include "app/assets/AssetLoader.h"
#include "engine/draw/Texture.h"
#include "engine/ui/Grid.h"

namespace UtilityUI {

std::string GetSlotBG(int listIndex) { return listIndex % 2 == 0 ? "SLT_001" : "SLT_002"; }

eEnchantType GetEnchantStateType(int enchant) {
  constexpr std::array kHighestOfType{1, 3, 6, 9, 10};
  for (int type = 0; type < Count(kHighestOfType); ++type) {
    if (enchant <= kHighestOfType[type]) return eEnchantType(type + 1);
  }
  return eEnchantType::None;
}

void ClearGridList(const Ref<Grid>& grid) {
  if (!grid) return;
  grid->object().DestroyChildren();
  grid->Reposition();
}

Ptr<Texture> GetTextureByType(ASSET_TYPE eType, std::string_view strIconName) {
  constexpr std::array<std::string_view, 8> kFolders{"Icon", "Banner", "Emblem",    "",
                                                     "",     "Guide",  "StaffRoll", "Emoticon"};
  if (!HasIndex(kFolders, eType) || At(kFolders, eType).empty()) return nullptr;
  return AssetLoader::LoadAsset<Texture>(Format("Texture/{0}/{1}", At(kFolders, eType), strIconName));
}

}  // namespace UtilityUI
