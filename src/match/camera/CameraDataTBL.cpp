/*
 * Loads the camera set-ups row by row and hands out copies of the variants that fit a type and
 * level. Load checks the file's version before it reads the first row, so a refused file adds
 * nothing.
 */
#include "match/camera/CameraDataTBL.h"

TABLE(CameraDataTBL)

std::vector<CameraData> CameraDataTBL::GatherFromTBL(CameraType camType, CameraLevel camLevel) {
  std::vector<CameraData> variants;
  std::ranges::copy_if(Rows(), std::back_inserter(variants),
                       [&](const CameraData& row) { return row.type == camType && row.level <= camLevel; });
  return variants;
}

bool CameraDataTBL::Load() {
  TableReader reader;
  int version = 0;
  if (!reader.Open("TBL", fileName(), false)) return false;
  reader.ReadVersion(version);
  // Versions up to dataVersion are read; with dataVersion at 1, a file of version 2 is refused.
  if (version <= dataVersion) return reader.ReadRows([this](const Row& row) { Add(ReadRow(row)); });
  Log::Error("[TBL] {0} data version({1}) error!", ToString(), version);
  return false;
}

CameraData CameraDataTBL::ReadRow(const Row& row) {
  // Takes three neighbouring cells: vector(5) reads 5, 6 and 7, so the rotation starts at 8. A
  // clip cell of "-" becomes an empty name.
  auto vector = [&](int first) { return Vec3(row.Float(first), row.Float(first + 1), row.Float(first + 2)); };
  return {.no = row.Int(0),
          .name = row.Text(1),
          .action = row.Enum<CameraActionType>(2),
          .type = row.Enum<CameraType>(3),
          .level = row.Enum<CameraLevel>(4),
          .position = vector(5),
          .rotation = vector(8),
          .fov = row.Float(11),
          .near = row.Float(12),
          .far = row.Float(13),
          .activeName = row.Bool(14),
          .activeCatcherArm = row.Bool(15),
          .animationClip = row.View(16) == "-" ? "" : row.Text(16),
          .offset = vector(17),
          .damping = row.Float(20)};
}
