/*
 * Reads the two pitch lists from text files with one value per line and looks pitches up by ID.
 * The order of the reads is the file format, so a value read too many or too few shifts what
 * follows. A pitch's path is blended from its two extremes.
 */
#include "match/physics/tables/BallDataTBL.h"

#include "app/helpers/Debug.h"
#include "match/physics/Spline.h"

TABLE(BallDataTBL)

namespace {

/// Reads a file that has one value on each line.
class ValueReader {
 public:
  bool Open(std::string_view file) { return reader_.Open("TBL", file, false); }

  std::string_view Text() {
    std::string_view line;
    if (!reader_.ReadLine(line)) throw GameError("the file ends inside a pitch");
    return line;
  }
  int Int() { return ParseInt(Text()); }
  float Float() { return Parse::Float(Text()); }
  std::vector<Vec3> Points(int count) {
    std::vector<Vec3> points(count);
    // The braces matter: they make the three reads run from left to right, which parentheses would
    // not guarantee.
    for (Vec3& point : points) point = Vec3{Float(), Float(), Float()};
    return points;
  }

 private:
  TableReader reader_;
};

BallData ReadPitch(ValueReader& in) {
  BallData pitch{.uID = in.Int(), .dataName = std::string(in.Text())};
  int count = in.Int();
  // These are the sizes that `Spline` has matrices for. Checking first also stops a damaged count
  // from sizing the lists.
  if (count < SplineData::kFewestPoints || count > SplineData::kMostPoints) {
    throw GameError(Format("pitch {0} has {1} points", pitch.uID, count));
  }
  pitch.SPMax = in.Points(count);
  pitch.SPMin = in.Points(count);
  // The order of these pointers is the order of the values in the file.
  for (float* value : {&pitch.inTime, &pitch.outTime, &pitch.minSpeed, &pitch.maxSpeed, &pitch.throwViewThrowRatio,
                       &pitch.hitViewThrowRatio}) {
    *value = in.Float();
  }
  return pitch;
}

}  // namespace

bool BallDataTBL::ReadPitches(std::string_view file, std::vector<BallData>& pitches) {
  ValueReader in;
  if (!in.Open(file)) return false;
  in.Int();  // The version.
  // Pitches are appended one by one, so those before a damaged one stay in the list when this
  // throws.
  for (int left = in.Int(); left > 0; --left) pitches.push_back(ReadPitch(in));
  return true;
}

std::vector<Vec3> BallData::PointsAt(float fRatio) const {
  std::vector<Vec3> points;
  for (size_t i = 0; i < SPMin.size(); ++i) points.push_back(Lerp(SPMin[i], SPMax[i], fRatio));
  return points;
}

// The pointer leads into the list, so do not keep it beyond `Destroy`.
const BallData* BallDataTBL::TryGetData(int uID, bool isAI) {
  return FindIf(isAI ? Inst().aiBallList : Inst().ballList, [&](const BallData& pitch) { return pitch.uID == uID; });
}

const BallData* BallDataTBL::GetBallData(int uID, bool isAI) {
  const BallData* pitch = TryGetData(uID, isAI);
  if (!pitch) {
    Debug::LogErrorFormat("[TBL] {0} : {1} BallData({2}) is not exists!", Inst().ToString(), isAI ? "AI" : "Non-AI",
                          uID);
  }
  return pitch;
}

// If the first file is missing, the second is not read.
bool BallDataTBL::Load() { return ReadPitches("BallData", ballList) && ReadPitches("BallData_zero", aiBallList); }

void BallDataTBL::Destroy() {
  ballList.clear();
  aiBallList.clear();
}
