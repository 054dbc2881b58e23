/*
 * Builds the texts and the icon of club buffs from table entries. A buff's name and icon come from
 * the item that its itemUID refers to, and a missing entry gives an empty text or a null icon.
 */
#include "economy/items/BuffTexts.h"

#include "app/assets/AssetLoader.h"
#include "app/text/TextUtility.h"
#include "engine/draw/Texture.h"
#include "user/items/ClubBuffTBL.h"
#include "user/items/ItemTBL.h"

using Manage::Utility::GetString;
using Manage::Utility::GetStringFormat;

namespace Club::Utility {

std::string GetTime(TimeSpan span) {
  constexpr int kDays = 970085, kHours = 970084, kMinutes = 901021, kUnderAMinute = 970248;
  std::string days = span.days() > 0 ? GetStringFormat(kDays, span.days()) : "";
  std::string hours = span.hours() > 0 ? GetStringFormat(kHours, span.hours()) : "";
  std::string minutes = span.minutes() > 0 ? GetStringFormat(kMinutes, span.minutes()) : "";
  // Joins at most two neighbouring units, so minutes are dropped once there are days: 1 day, 0
  // hours and 20 minutes give just the day.
  if (!days.empty()) return hours.empty() ? days : days + " " + hours;
  if (!hours.empty()) return minutes.empty() ? hours : hours + " " + minutes;
  return minutes.empty() ? GetString(kUnderAMinute) : minutes;
}

std::string GetStringBuffEff(const ClubBuffData* data) {
  constexpr int kPercentage = 1;
  if (!data) return {};
  return Format(data->buffEffType == kPercentage ? "{0}%" : "+{0}", data->buffValue);
}

std::string GetBuffName(const ClubBuffData& data) {
  const ItemTBLData* item = ItemTBL::GetData(data.itemUID);
  // A negative remaining time counts as 0, which GetTime words as under a minute.
  TimeSpan time = TimeSpan::FromSeconds(std::max(0, data.remainTime));
  return item ? Format(Text(item->itemDesc).str(), data.buffValue, GetTime(time)) : "";
}

Ptr<Texture> GetBuffIcon(int uID) {
  const ClubBuffData* buff = uID > 0 ? ClubBuffTBL::GetData(uID) : nullptr;
  const ItemTBLData* item = buff ? ItemTBL::GetData(buff->itemUID) : nullptr;
  return item ? AssetLoader::LoadAsset<Texture>("Texture/Icon", item->itemIcon) : nullptr;
}

}  // namespace Club::Utility
