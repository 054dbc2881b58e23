#pragma once

#include "app/assets/AssetLoader.h"
#include "economy/items/roulette/RouletteManager.h"
#include "engine/draw/Texture.h"

// What tells the two wheels apart.
namespace Roulette {

inline StringId TitleOf(eType type) { return type == eType::CASH ? StringId{936102} : StringId{936101}; }
inline Ptr<Texture> PictureOf(eType type) {
  return AssetLoader::LoadAsset<Texture>("Texture/Roulette", type == eType::CASH ? "wheel_cash" : "wheel_gold");
}

}  // namespace Roulette
