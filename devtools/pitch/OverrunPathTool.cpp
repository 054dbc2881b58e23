/*
 * Draws the legs of a run from the chosen base, lets their bends be edited, and writes the whole
 * table back. Each leg is a straight run followed by a curve, and PathOf builds it anew from the
 * row whenever it is drawn, measured or run along. An edited field goes through OnEdited into the
 * row in listSave, and ShowLeg then reads the row back into the fields. Nothing reaches the file
 * until Save.
 */
#include "devtools/pitch/OverrunPathTool.h"

#include "devtools/frame/Checkout.h"
#include "devtools/frame/Tool.h"
#include "engine/draw/SceneCamera.h"
#include "engine/scene/FieldList.h"
#include "match/core/Bases.h"

TOOL("overrun", OverrunPathTool, "the curves on which runners round the bases")

using namespace Match::Utility;

namespace {

constexpr int kHome = 4;
constexpr float kDummySpeed = 10;
/// Raises the lines above the grass.
constexpr Vec3 kLift{0, 0.4f, 0};

// A quadratic Bézier curve as 21 points. It begins at vP0 and ends at vP2, but is only pulled
// towards vP1: at t = 0.5 it is a quarter vP0, half vP1 and a quarter vP2.
std::vector<Vec3> Curve(Vec3 vP0, Vec3 vP1, Vec3 vP2) {
  constexpr int kSections = 20;
  std::vector<Vec3> points;
  for (int i = 0; i <= kSections; ++i) {
    float t = float(i) / kSections;
    points.push_back(Lerp(Lerp(vP0, vP1, t), Lerp(vP1, vP2, t), t));
  }
  return points;
}

// Measures back from the end: with 25 m between the points and before = 10, the curve begins 10 /
// 25 = 0.4 of the way from `to` back to `from`. Zero stands for a curve along the whole leg.
Vec3 CurveBegins(Vec3 from, Vec3 to, float before) {
  return before == 0 ? from : Lerp(to, from, before / glm::distance(from, to));
}

float LengthOf(std::span<const Vec3> path) {
  float length = 0;
  for (size_t i = 1; i < path.size(); ++i) length += glm::distance(path[i - 1], path[i]);
  return length;
}

/// The point that many metres along the path; empty beyond its end.
std::optional<Vec3> Along(std::span<const Vec3> path, float metres) {
  // With sections of 3 m and 4 m, 5 metres leave 2 after the first, which is halfway along the
  // second. The strict comparison passes over sections of no length, so there is no division by
  // zero.
  for (size_t i = 1; i < path.size(); ++i) {
    float section = glm::distance(path[i - 1], path[i]);
    if (metres < section) return Lerp(path[i - 1], path[i], metres / section);
    metres -= section;
  }
  return {};
}

}  // namespace

float OverrunPathTool::GetAngle(Vec3 vSrc, Vec3 vDst) {
  // The x difference comes first in atan2, so that 0 lies along z rather than along x. Heights
  // play no part: from the origin to (1, 5, 1) is 45 degrees.
  return glm::degrees(std::atan2(vDst.x - vSrc.x, vDst.z - vSrc.z));
}

Vec3 OverrunPathTool::GetPosition(Vec3 vSrc, Vec3 vDst, float fAngle, float fDist) {
  // Subtracting turns to the left: from the origin towards (0, 0, 10), an angle of 90 and a
  // distance of 5 give (-5, 0, 0).
  float angle = glm::radians(GetAngle(vSrc, vDst) - fAngle);
  return Flat(vSrc) + Vec3(std::sin(angle), 0, std::cos(angle)) * fDist;
}

void OverrunPathTool::Describe(Fields& f) {
  FIELDS(outcome, startBase, leg, m_bLeft, fDist, fBZDist, fBZAngle, fTotal, vTmpStart, vTmpMid, vTmpEnd);
  METHOD(LoadAll);
  METHOD(Save);
  METHOD(Play);
}

void OverrunPathTool::OnCreate() {
  park.Load(0);
  Object& camera = park.gameCamera->object();
  camera.localPosition = {12, 62, 19};
  camera.SetLocalAngles({90, 0, 0});
  lines = Object::Create("Paths", park.world)->Add<Lines>();
  // Lifting the object rather than the points keeps the lift out of the positions that are edited
  // and saved.
  lines->object().localPosition = kLift;
  LoadAll();
  Inspector::Open(object())->Add("overrun", this);
}

// Reads the table again and replaces listSave, so unsaved edits are dropped.
void OverrunPathTool::LoadAll() {
  OverrunPathTBL::Inst().Initialize();
  listSave = OverrunPathTBL::Rows();
  ShowLeg();
}

void OverrunPathTool::Save() {
  // Four legs for a run from home, three from first, two from second and one from third. With
  // another number of rows nothing is written.
  constexpr int kLegs = 4 + 3 + 2 + 1;
  std::string text;
  for (const OverrunPathData& row : listSave) {
    text += Format("{0},{1}", row.nStartBase, row.nTargetBase);
    for (float number :
         {row.fStartDist, row.fMidDist, row.fMidAngle, row.fTotalDist, row.vMidPos.x, row.vMidPos.y, row.vMidPos.z}) {
      text += "," + Checkout::NumberText(number);
    }
    text += "\n";
  }
  outcome = {Count(listSave) == kLegs && Checkout::SaveTable("OverrunPathTBL", text) ? "Saved." : "Not saved."};
}

// The same stretch has a separate row for each starting base: second to third belongs to runs from
// home, from first and from second. The pointer leads into listSave, so an edit through it is what
// Save writes.
OverrunPathData* OverrunPathTool::FindLeg(int nTargetBase) {
  return FindIf(listSave,
                [&](auto& row) { return row.nStartBase == startBase.index && row.nTargetBase == nTargetBase; });
}

// A leg begins at the base before its target, not at startBase. The leg to first begins in a
// batter's box, 0.75 m to the side of home.
Vec3 OverrunPathTool::SourceOf(const OverrunPathData& row) const {
  constexpr Vec3 kLeftBox{0.75f, 0, 0};
  return row.nTargetBase > 1 ? GetBasePos(row.nTargetBase - 1) : m_bLeft ? kLeftBox : -kLeftBox;
}

std::vector<Vec3> OverrunPathTool::PathOf(const OverrunPathData& row) const {
  Vec3 from = SourceOf(row), to = GetBasePos(row.nTargetBase);
  std::vector<Vec3> path = Curve(CurveBegins(from, to, row.fStartDist), row.vMidPos, to);
  // The straight run is the section from the source to the start of the curve; it has no length if
  // fStartDist is 0.
  path.insert(path.begin(), from);
  return path;
}

void OverrunPathTool::OnEdited(std::string_view field) {
  if (field == "fDist" || field == "fBZDist" || field == "fBZAngle") ApplyData();
  if (OverrunPathData* row = FindLeg(leg.index + 1); row && field == "fTotal") row->fTotalDist = fTotal;
  ShowLeg();
}

void OverrunPathTool::ShowLeg() {
  // A run cannot have a leg that ends at or before its starting base. From second, index 2, the
  // first possible leg is "To third", also index 2.
  leg.index = std::max(leg.index, startBase.index);
  const OverrunPathData* row = FindLeg(leg.index + 1);
  if (!row) return;
  fDist = row->fStartDist, fBZDist = row->fMidDist, fBZAngle = row->fMidAngle, fTotal = row->fTotalDist;
  outcome = {Format("SRC - MID : {0}", GetAngle(SourceOf(*row), row->vMidPos))};
}

// The stored length of a leg, which is the way from one base to the next, is tuned by hand, and may differ from the
// length of its path. So an edit changes the stored length only by as much as it changes the path.
void OverrunPathTool::ApplyData() {
  OverrunPathData* row = FindLeg(leg.index + 1);
  if (!row) return;
  // Must be measured before the row changes. If the path grows from 28.5 to 29.1, a stored length
  // of 29 becomes 29.6.
  float before = LengthOf(PathOf(*row));
  row->fStartDist = fDist, row->fMidDist = fBZDist, row->fMidAngle = fBZAngle;
  row->vMidPos = GetPosition(SourceOf(*row), GetBasePos(row->nTargetBase), fBZAngle, fBZDist);
  row->fTotalDist += LengthOf(PathOf(*row)) - before;
}

void OverrunPathTool::Play() {
  nOrder = startBase.index + 1;
  metresRun = 0;
}

void OverrunPathTool::OnUpdate() {
  lines->Clear();
  for (int base = 1; base <= kHome; ++base) {
    if (const OverrunPathData* row = FindLeg(base)) Draw(*row);
  }
  lines->AddPath(std::array{vTmpStart, vTmpMid, vTmpEnd}, Lines::kRed);
  lines->AddPath(Curve(vTmpStart, vTmpMid, vTmpEnd), Lines::kYellow);
  MoveDummy();
}

void OverrunPathTool::Draw(const OverrunPathData& row) {
  Vec3 from = SourceOf(row), to = GetBasePos(row.nTargetBase), bend = CurveBegins(from, to, row.fStartDist);
  // Without a straight run the blue line shows the direct way to the base instead, for comparison
  // with the curve.
  lines->Add(from, row.fStartDist == 0 ? to : bend, Lines::kBlue);
  lines->AddPath(std::array{bend, row.vMidPos, to}, Lines::kRed);
  lines->AddPath(PathOf(row), Lines::kYellow);
  lines->AddMark(row.vMidPos, row.nTargetBase == leg.index + 1 ? 1.2f : 0.4f, Lines::kRed);
}

void OverrunPathTool::MoveDummy() {
  // Finds no row for 0, nor for 5 after the dummy has come home, so he stands still in both cases.
  const OverrunPathData* row = FindLeg(nOrder);
  if (!row) return;
  metresRun += kDummySpeed * Time::delta;
  if (std::optional<Vec3> place = Along(PathOf(*row), metresRun)) return lines->AddMark(*place, 1, Color{});
  // At the end of a leg the dummy goes on to the next base and begins its path at 0 metres.
  ++nOrder;
  metresRun = 0;
}
