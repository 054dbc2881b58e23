/*
 * Draws two sample graphs out of instantiated line and mark layouts. Each UpdateSeries removes the
 * old children, computes points around the centre of its object and joins them by DrawLine.
 * Starting the component shows fixed values, and the buttons show random ones.
 */
#include "devtools/panels/GraphTests.h"

#include "engine/ui/Label.h"
#include "engine/ui/Sprite.h"
#include "ui/screens/UIResc.h"

COMPONENT(GraphTest)
COMPONENT(GraphTest2)

namespace {

constexpr int kLowest = 40, kHighest = 150;
constexpr Color kGold{1, 0.78f, 0.2f, 1}, kBlue{0.3f, 0.6f, 1, 1};

// Stretches a sprite to the distance between the points, puts it midway and turns it by the slope
// of the line.
void DrawLine(Object& graph, Vec2 from, Vec2 to, Color color) {
  Ref<Sprite> line = Instantiate(UIResc("Tools/GraphLine").GetObject(), graph)->Get<Sprite>();
  line->color = color;
  line->SetWidth(glm::distance(from, to));
  line->object().localPosition = Vec3((from + to) / 2.f, 0);
  line->object().SetLocalAngles({0, 0, glm::degrees(std::atan2(to.y - from.y, to.x - from.x))});
}

void DrawMark(Object& graph, Vec2 place, const std::string& text) {
  Ref<Object> mark = Instantiate(UIResc("Tools/GraphMark").GetObject(), graph);
  mark->Get<Label>()->SetText(text);
  mark->localPosition = Vec3(place, 0);
}

}  // namespace

void GraphTest::Describe(Fields& f) {
  FIELD(graph);
  f("Random 1", this, [this] { UpdateSeries(true); });
}

void GraphTest::UpdateSeries(bool bRandom) {
  constexpr int kPoints = 14, kLowPoints = 11;
  constexpr Vec2 kSize{270, 160};
  graph->DestroyChildren();
  Vec2 before{0};
  for (int i = 0; i < kPoints; ++i) {
    // The fixed series has eleven lowest values followed by three highest ones.
    int value = bRandom ? Random::Int(kLowest, kHighest) : i < kLowPoints ? kLowest : kHighest;
    // Scales the values to a box around the origin: 40 lies at y = -80 and 150 at y = 80, and the
    // fourteen points run from about x = -125 to 125.
    Vec2 place = (Vec2((i + 0.5f) / kPoints, float(value - kLowest) / (kHighest - kLowest)) - 0.5f) * kSize;
    // The first point has no predecessor to be joined to.
    if (i > 0) DrawLine(*graph, before, place, kGold);
    DrawMark(*graph, place + Vec2(0.75f, 10), std::to_string(value));
    DrawMark(*graph, {place.x, -kSize.y / 2 - 14}, "선발");
    before = place;
  }
}

void GraphTest2::Describe(Fields& f) {
  FIELD(rader);
  f("Random 2", this, [this] { UpdateSeries(true); });
}

void GraphTest2::UpdateSeries(bool bRandom) {
  constexpr int kAxes = 7;
  constexpr float kRadius = 95;
  rader->DestroyChildren();
  for (auto [usual, color] : {std::pair{kHighest, kGold}, std::pair{kLowest, kBlue}}) {
    std::array<Vec2, kAxes> corners;
    for (int i = 0; i < kAxes; ++i) {
      float angle = glm::radians(360.f * i / kAxes), value = bRandom ? Random::Int(kLowest, kHighest) : usual;
      // Sine for x and cosine for y put the first corner at the top and go on clockwise. A value
      // of 150 reaches the full radius of 95, and 40 about 25.
      corners[i] = Vec2(std::sin(angle), std::cos(angle)) * (kRadius * value / kHighest);
    }
    // The remainder joins the last corner to the first, which closes the outline.
    for (int i = 0; i < kAxes; ++i) DrawLine(*rader, corners[i], corners[(i + 1) % kAxes], color);
  }
}
