#pragma once

class PlayerBase;
namespace Unit {
class PlayerRecordUI;
}

/// Fills nine columns with what the player did in real life, as a pitcher or as a batter.
void ShowCareer(Unit::PlayerRecordUI& columns, const PlayerBase& player);
