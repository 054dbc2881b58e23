#pragma once

#include "app/assets/AssetLoader.h"
#include "economy/items/roulette/RouletteManager.h"
#include "engine/draw/Texture.h"

// The title and the picture of each wheel.
namespace Roulette {

inline StringId TitleOf(eType type) { return type == eType::CASH ? StringId{936102} : StringId{936101}; }
inline Ptr<Texture> PictureOf(eType type) {
  return AssetLoader::LoadAsset<Texture>("Texture/Roulette", type == eType::CASH ? "wheel_cash" : "wheel_gold");
}

}  // namespace Roulette
