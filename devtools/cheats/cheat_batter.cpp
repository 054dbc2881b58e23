/*
 * Moves batted balls between the current settings, the preferences, a log and a text file. In the
 * file, each entry is one line with a name and nine values, which `LineOf` writes and `HitOf`
 * reads in the same order. An import rebuilds `hashHitpos` and `saved` together, and the log grows
 * together with `logged`, so a pick in the inspector finds its ball: by name for the file, by
 * index for the log.
 */
#include "devtools/cheats/cheat_batter.h"

#include "devtools/frame/Checkout.h"
#include "engine/scene/FieldList.h"
#include "engine/services/Files.h"
#include "engine/services/Preferences.h"
#include "match/core/GameManager.h"

namespace {

std::string HitposFile() { return Format("{0}/Hitpos.txt", Checkout::ExportFolder("Hitpos")); }

std::string LineOf(const std::string& name, const cheatHitPos& hit) {
  std::string line = name;
  // The default ball under the name "a" becomes "a,0,0.6,0,30,20,230,0,0,0". A change of this
  // order also needs one in `HitOf`, and makes existing files unreadable or wrong.
  for (float value : {hit.hitPos.x, hit.hitPos.y, hit.hitPos.z, hit.LHValue, hit.LRValue, hit.hitForce,
                      hit.hitSlice ? 1.f : 0.f, hit.sliceAngle, hit.slicePoint}) {
    line += "," + Checkout::NumberText(value);
  }
  return line + "\n";
}

/// Throws if a cell is missing or is not a number.
cheatHitPos HitOf(const std::vector<std::string>& cells) {
  // Cell 0 is the name, so the values begin at 1.
  auto number = [&](int cell) { return ParseFloat(At(cells, cell)); };
  return {{number(1), number(2), number(3)}, number(4), number(5), number(6),
          ParseInt(At(cells, 7)) == 1,       number(8), number(9)};
}

}  // namespace

void cheatHitPos::Describe(Fields& f) { FIELDS(hitPos, LHValue, LRValue, hitForce, hitSlice, sliceAngle, slicePoint); }

void cheat_batter::Initialize(CheatManager& mod) {
  cheatBase::Initialize(mod);
  // Back to the defaults first, since the loop below passes the value in each field as the
  // fallback for a missing preference.
  current = {};
  for (auto [key, value] : {std::pair{"hitPos.x", &current.hitPos.x},
                            {"hitPos.y", &current.hitPos.y},
                            {"hitPos.z", &current.hitPos.z},
                            {"LHValue", &current.LHValue},
                            {"LRValue", &current.LRValue},
                            {"hitForce", &current.hitForce},
                            {"sliceAngle", &current.sliceAngle},
                            {"slicePoint", &current.slicePoint}}) {
    *value = Preferences::GetFloat(key, *value);
  }
  current.hitSlice = Preferences::GetInt("hitSlice") == 1;
  ClearHitPosList();
}

void cheat_batter::Describe(Fields& f) {
  FIELDS(outcome, entryName, saved, logged, current, held, hitPosAccept, hitSliceDefault, showHitBlendDeadZone, hitMiss,
         buntSwing, hitByPitch, ForceBaseReachMotionAccept, hitDelayTime);
  f("ExportHitpos", this,
    [this] { outcome = {ExportHitpos(entryName) ? "Saved." : "Not saved: check name and file."}; });
  f("ImportHitpos", this, [this] { outcome = {ImportHitpos() ? "Loaded." : "The file has a damaged line."}; });
  METHOD(AddHitPosLog);
  METHOD(ClearHitPosList);
}

void cheat_batter::OnEdited(std::string_view field) {
  // The name is also copied to `entryName`, so a following export replaces the entry that was
  // picked.
  if (field == "saved") SetHitPos(entryName = saved.name());
  if (field == "logged") SetHitPos(At(hitPosLog, logged.index));
}

void cheat_batter::SetHitPos(const std::string& key) {
  if (const cheatHitPos* hit = hashHitpos.Find(key)) SetHitPos(*hit);
}

bool cheat_batter::ExportHitpos(const std::string& filename) {
  // A comma or line break in the name would split the entry on reading. The import comes first so
  // that the file's other entries are kept, and a damaged file is left alone instead of being cut
  // down to its readable part.
  if (filename.find_first_of(",\r\n") != std::string::npos || !ImportHitpos()) return false;
  hashHitpos.Set(filename, current);
  std::string text;
  for (const auto& [name, hit] : hashHitpos) text += LineOf(name, hit);
  // The second import proves that the text can be read back and refreshes the names in `saved`.
  return Files::Write(HitposFile(), text) && ImportHitpos();
}

bool cheat_batter::ImportHitpos() {
  // Emptied before reading, so a missing file gives an empty list and counts as success.
  hashHitpos = {};
  saved = {};
  std::vector<std::string> lines = Split(Files::ReadText(HitposFile()).value_or(""), '\n');
  // The last line ends with a break, so "a\n" splits into "a" and an empty piece, which is dropped
  // here. An empty line elsewhere has no numbers and counts as damage.
  if (!lines.empty() && lines.back().empty()) lines.pop_back();
  try {
    for (const std::string& line : lines) {
      std::vector<std::string> cells = Split(line, ',');
      // Parsed before anything is stored, so a damaged line leaves no half-made entry. A repeated
      // name counts as damage too.
      cheatHitPos hit = HitOf(cells);
      if (hashHitpos.Find(cells[0])) return false;
      hashHitpos.Set(cells[0], hit);
      saved.names.push_back(cells[0]);
    }
  } catch (const GameError&) {
    return false;
  }
  return true;
}

void cheat_batter::AddHitPosLog() {
  if (!TestMatch()) return;
  const Match::BattedBall& ball = TestMatch()->gameInfo.ball;
  hitPosLog.push_back(
      {ball.hitPos, ball.LHValue, ball.LRValue, ball.hitForce, ball.hitSlice, ball.sliceAngle, ball.slicePoint});
  // The name is one ahead of the index: "Hit 1" belongs to `hitPosLog[0]`.
  logged.names.push_back(Format("Hit {0}", hitPosLog.size()));
}

void cheat_batter::ClearHitPosList() {
  hitPosLog.clear();
  logged = {};
}
