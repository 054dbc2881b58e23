#pragma once

/// The topics of a card's details.
struct PlayerDetailInfoUI {
  NESTED_ENUM(InfoType, int, Equip, Skill, Grow, Price)
};
