/*
 * Edits a table of pitches in memory and writes it back as text with one value per line. LoadData
 * comes first; `curIndex` then marks the pitch that the other methods copy, delete or return.
 */
#include "devtools/pitch/BallDataManager.h"

#include "devtools/frame/Checkout.h"

namespace {

constexpr int kVersion = 1;

std::string TextOf(const BallData& pitch) {
  std::string text = Format("{0}\n{1}\n{2}\n", pitch.uID, pitch.dataName, pitch.SPMax.size());
  auto add = [&](std::initializer_list<float> numbers) {
    for (float number : numbers) text += Checkout::NumberText(number) + "\n";
  };
  // Only the count of SPMax is written ahead of both lists, so SPMin needs as many points.
  for (const auto& points : {pitch.SPMax, pitch.SPMin}) {
    for (Vec3 point : points) add({point.x, point.y, point.z});
  }
  add({pitch.inTime, pitch.outTime, pitch.minSpeed, pitch.maxSpeed, pitch.throwViewThrowRatio,
       pitch.hitViewThrowRatio});
  return text;
}

}  // namespace

bool BallDataManager::LoadData(const std::string& table) {
  std::vector<BallData> read;
  // Reading into a local list keeps the previous table if the new one fails or is empty.
  if (!Guarded(table, [&] { BallDataTBL::ReadPitches(table, read); }) || read.empty()) return false;
  file = table;
  ballList = std::move(read);
  if (!HasIndex(ballList, curIndex)) curIndex = 0;
  return true;
}

bool BallDataManager::SaveData() const {
  std::string text = Format("{0}\n{1}\n", kVersion, ballList.size());
  for (const BallData& pitch : ballList) text += TextOf(pitch);
  return isLoaded() && Checkout::SaveTable(file, text);
}

BallData& BallDataManager::InsertData(const std::string& name) {
  BallData pitch = GetCurBallData();
  // The copy gets the highest id plus one, so with ids 3, 7 and 5 it becomes 8. The list must not
  // be empty here.
  pitch.uID = std::ranges::max(ballList, {}, &BallData::uID).uID + 1;
  pitch.dataName = name;
  // Taken before the insertion, the count is the index of the new pitch.
  curIndex = Count(ballList);
  return ballList.emplace_back(std::move(pitch));
}

void BallDataManager::DeleteData() {
  // The last remaining pitch is kept, so the list never becomes empty.
  if (ballList.size() > 1) ballList.erase(ballList.begin() + curIndex);
  curIndex = 0;
}

BallData& BallDataManager::Move(int by) {
  curIndex = (curIndex + by) % Count(ballList);
  return GetCurBallData();
}
