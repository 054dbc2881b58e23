#pragma once

#include "cards/PlayerEnums.h"
#include "cards/equipment/EquipOptions.h"
#include "cards/equipment/EquipType.h"

class EquipBase;
class PlayerBase;
class Sprite;
enum class EquipExchangeType : int;
namespace EquipUpgrade {
class SetInfo;
}

/// What the equipment screens share.
namespace Equip::Utility {

using namespace TeamManage::Equip;

// The name of an option of a filter or a sort; empty for options that no list offers.
std::string GetOptionName(EquipFilterType type);
std::string GetOptionName(EquipSortType type);
std::string GetOptionName(PlayerFilterType type);
std::string GetOptionName(PlayerSortType type);

EquipFilterType GetFilterTypeByEquipType(EquipType type);
// Whether that filter lets the piece or the card through.
bool IsFilter(EquipFilterType filter, const EquipBase& piece);
bool IsFilter(PlayerFilterType filter, const PlayerBase& card);
/// The filter that shows cards of that position; `PosAll` if there is none.
PlayerFilterType GetConvertPosFilterType(PlayerPosition position);

void SortPieces(std::vector<Ptr<EquipBase>>& pieces, EquipSortType type);
void SortCards(std::vector<Ptr<PlayerBase>>& cards, PlayerSortType type);

/// Puts each piece into the slot of its kind, whatever their order; an id of 0 is skipped.
void PutOn(PlayerBase& card, std::span<const int> itemIDs);

/// Shows a grade icon. A sprite without an atlas gets the atlas of the equipment.
Ref<Sprite> SetEquipGrade(const Ref<Sprite>& ui, std::string_view name, bool refreshPixel = false);
/// Empty for an unknown grade.
std::string GetEquipGradeName(int equipGrade);
/// The bonuses of an item of equipment on one line.
std::string GetBonusText(int itemID, std::string_view separator = " / ");

/// The points that the chosen pieces are worth in the equipment exchange, without the bonus of an event.
int GetEquipExchangePointByList(const EquipUpgrade::SetInfo& setInfo);
/// The same points with the bonus of a running event.
int GetExchangePointWithEvent(const EquipUpgrade::SetInfo& setInfo);
/// Whether the chosen pieces are enough to fill that slot of the exchange, together with the points already in it.
bool IsExchangePointMax(EquipExchangeType slotKind, int slotNo, const EquipUpgrade::SetInfo& setInfo);
/// The chosen piece of the highest grade, the first among equals.
Ptr<EquipBase> GetBestEquipBaseBySetInfo(const EquipUpgrade::SetInfo& setInfo);

}  // namespace Equip::Utility
