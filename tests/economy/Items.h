#pragma once

/// Some rows of the item table.
constexpr int kGold = 1, kSmallPack = 101, kMiddlePack = 102, kLargePack = 103, kDrink = 201, kManual = 208,
              kNecklace = 4024;
