#pragma once

class Sprite;

namespace Equip::Utility {

/// Shows a grade icon; a sprite without an atlas gets that of the equipment.
Ref<Sprite> SetEquipGrade(const Ref<Sprite>& ui, std::string_view name, bool refreshPixel = false);

}  // namespace Equip::Utility
