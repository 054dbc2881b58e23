#pragma once

class Texture;

GAME_ENUM(BG_TYPE, int, BG_1 = 1, BG_2, BG_3)

/// The pictures behind scenes and popups; null when one is missing.
namespace Manage::Utility {

Ptr<Texture> GetBGTextrue(BG_TYPE type);
Ptr<Texture> GetPopupBGTextrue(std::string_view name);

}  // namespace Manage::Utility
