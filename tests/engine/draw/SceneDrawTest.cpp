/*
 * Draws small scenes of coloured squares through a SceneCamera and checks single pixels, or counts
 * what a SceneList would draw. The fixture stages a root and a camera on a blue background, so
 * blue mostly means that nothing was drawn at a point. Tests add squares below the root and ask
 * for the colour seen at a place in the world, which takes a new screenshot every time. Tests that
 * need more in the scene stage it again first, since that replaces both root and camera.
 */
#include "engine/draw/Coarse.h"
#include "engine/draw/MeshRenderer.h"
#include "engine/draw/ParticleEmitter.h"
#include "engine/draw/SceneCamera.h"
#include "engine/draw/SceneList.h"
#include "engine/draw/Sections.h"
#include "engine/draw/Shadows.h"
#include "engine/ui/ClipPlayer.h"
#include "engine/ui/Picture.h"
#include "engine/ui/Sprite.h"
#include "tests/engine/draw/DrawTest.h"

namespace {

constexpr Color kRed{1, 0, 0}, kGreen{0, 1, 0}, kBlue{0, 0, 1};

/// A scene with a camera ten metres in front of the origin. An object at the origin measures 48 pixels for each metre.
class SceneDrawTest : public DrawTest {
 protected:
  SceneDrawTest() { Stage(""); }

  void Stage(const std::string& more) {
    // Half of 53.13 degrees has a tangent of 0.5, so at ten metres the view is 10 metres high, and
    // 480 / 10 gives 48 pixels for each metre.
    root = Show(R"(<Object is3DRoot="true"><SceneCamera at="0 0 -10" fieldOfView="53.13" background="0000FF"/>)" +
                more + "</Object>")
               ->Child(0);
    camera = root->GetInChildren<SceneCamera>();
  }

  /// Adds an upright square, one metre wide.
  Ref<MeshRenderer> Square(Vec3 at, const Color& color) {
    Ref<MeshRenderer> square = Object::Create("Square", root)->Add<MeshRenderer>();
    square->object().localPosition = at;
    // Every square has a mesh and a material of its own, so a test can change one without touching
    // the others.
    square->mesh = MakePtr<Mesh>();
    square->mesh->AddQuad({Vec3(-0.5, 0.5, 0), {0.5, 0.5, 0}, {0.5, -0.5, 0}, {-0.5, -0.5, 0}}, Color(), Color());
    square->mesh->ClosePart();
    square->materials = {MakePtr<Material>()};
    square->materials[0]->shader = "Unlit";
    square->materials[0]->SetColor(color);
    return square;
  }

  // Gives the colour at the pixel where the point would appear, which may belong to something in
  // front of it. The viewport counts y from the bottom and the screenshot from the top: with the
  // untouched camera, (2, 1, 0) is at (0.62, 0.6) and is read at pixel (496, 192).
  Color SeenAt(Vec3 world) const {
    Vec3 at = camera->WorldToViewport(world);
    return Screenshot().At(at.x * 800, (1 - at.y) * 480);
  }

  // Runs steps of 0.02 seconds, so 0.06 seconds are 3 steps.
  static void Advance(float seconds) {
    for (int frame = 0; frame < RoundToInt(seconds * 50); ++frame) World::Inst().Advance(0.02f);
  }

  Ref<Object> root;
  Ref<SceneCamera> camera;
};

TEST_F(SceneDrawTest, PointsAreDrawnWhereTheCameraSays) {
  EXPECT_NEAR(Distance(camera->WorldToUnits({2, 1, 0}), {96, 48, 10}), 0, 0.01);
  camera->object().SetAngles({10, 15, 5});
  EXPECT_NEAR(Distance(camera->UnitsToWorld(camera->WorldToUnits({2, 1, 3})), {2, 1, 3}), 0, 0.001);
  // The point lies behind the camera, which shows as a negative depth.
  EXPECT_LT(camera->WorldToViewport({0, 0, -20}).z, 0);

  Square({2, 1, 0}, kRed);
  // The line of sight through (2, 1, 0) goes on to (2.2, 1.1, 1), inside this square. Red must
  // hide it there although green was added later.
  Square({2.4f, 1.1f, 1}, kGreen);
  EXPECT_EQ(SeenAt({2, 1, 0}), kRed);
  EXPECT_EQ(SeenAt({2.85f, 1.1f, 1}), kGreen);
  EXPECT_EQ(SeenAt({-2, 1, 0}), kBlue);
}

TEST_F(SceneDrawTest, EdgesAreSmoothOnlyWithSeveralSamples) {
  // The turn makes the edges cross pixels at a slant; upright edges could fall exactly between
  // pixels and show no mixed colours.
  Square({0, 0, 0}, kRed)->object().SetAngles({0, 0, 10});
  for (int samples : {1, 4}) {
    camera->samples = samples;
    Pixels picture = Screenshot();
    int mixed = 0;
    for (int y = 200; y < 280; ++y) {
      for (int x = 360; x < 440; ++x) mixed += picture.At(x, y) != kRed && picture.At(x, y) != kBlue;
    }
    EXPECT_EQ(mixed > 0, samples > 1);
  }
}

TEST_F(SceneDrawTest, TheBackgroundOfACloseUpIsOutOfFocus) {
  for (auto [x, color] : {std::pair(-5, kRed), {5, kGreen}})
    Square({x, 5, 20}, color)->object().localScale = {10, 10, 1};
  Ref<MeshRenderer> figure = Square({0, 0, -7}, kBlue);
  // The second part has no area and so adds nothing to the picture; it only serves as the shadow
  // part.
  figure->mesh->AddQuad({Vec3(0), Vec3(0), Vec3(0), Vec3(0)}, Color(), Color());
  figure->mesh->ClosePart();
  figure->mesh->bindPoses = {Mat4(1)};
  figure->castsShadow = true;
  figure->shadowPart = 1;
  // The red and green squares meet at x = 0. At 30 metres a metre is 16 pixels, so this point is
  // about 2 pixels on the red side, and green can only get here by blurring.
  const Vec3 besideTheEdge{-0.12f, 8, 20};
  EXPECT_GT(SeenAt(besideTheEdge).g, 0.05f);
  EXPECT_EQ(SeenAt({-4, 8, 20}), kRed);
  EXPECT_EQ(SeenAt({0.45f, 0, -7}), kBlue);
  // Now 20 metres from the camera instead of 3, the figure no longer makes a close-up, and the
  // background is sharp again.
  figure->object().localPosition.z = 10;
  EXPECT_EQ(SeenAt(besideTheEdge), kRed);
}

TEST_F(SceneDrawTest, ACopyOfASkinnedMeshFollowsItsOwnBonesAndThrowsAShadow) {
  Stage(R"(<DirectionalLight angles="45 90 0" shadowStrength="1"/>)");
  camera->object().SetPosition({0, 10, -10});
  camera->object().LookAt({0, 0, 0});
  Ref<MeshRenderer> source = Square({0, 0, 0}, kRed);
  source->mesh->bindPoses = {Mat4(1)};
  source->bones = {Object::Create("Bone", source->object())};
  source->castsShadow = true;
  // The copy must refer to its own bone and not to that of the source, or moving this one would
  // not move the copy's square.
  Ref<Object> bone = Instantiate(source, root)->bones[0];
  bone->localPosition = {-3, 2, 0};
  bone->SetAngles({90, 0, 0});
  EXPECT_EQ(SeenAt({-3, 2, 0}), kRed);
  // The light falls at 45 degrees towards positive x, so the shadow of a square at (-3, 2, 0)
  // lands at (-1, 0, 0) and darkens the blue there.
  EXPECT_LT(SeenAt({-1, 0, 0}).b, 0.7f);

  bone->parent()->Get<MeshRenderer>()->castsShadow = false;
  EXPECT_GT(SeenAt({-1, 0, 0}).b, 0.7f);
  // Real-time shadows darken the spot even though castsShadow is still off. The switch is static
  // and must be reset for the tests that follow.
  Shadows::areRealTime = true;
  EXPECT_LT(SeenAt({-1, 0, 0}).b, 0.7f);
  Shadows::areRealTime = false;

  Destroy(bone);
  EXPECT_EQ(SeenAt({-3, 2, 0}), kBlue);
}

TEST_F(SceneDrawTest, EqualObjectsShareADrawCallAndThoseOutOfViewGetNone) {
  Ref<MeshRenderer> first = Square({0, 0, 0}, kRed);
  // OwnMaterial gives the copy a separate material, so this one differs from the first only in
  // name and can still share its batch.
  Instantiate(first, root)->OwnMaterial()->name = "another, but alike";
  Instantiate(first, root)->OwnMaterial()->SetColor(kGreen);
  Instantiate(first, root)->object().localPosition = {30, 0, 0};
  Instantiate(first, root)->materials = {nullptr};
  Instantiate(first, root)->object().layer = 3;
  // The mask has only the bit of layer 0, which leaves out the copy on layer 3. At ten metres the
  // view reaches about 8.3 metres to each side, so the copy at x = 30 is out as well.
  camera->cullingMask = 1;
  SceneList list;
  list.Build(*camera);
  EXPECT_EQ(list.batches().size(), 2u);
  // Two red squares in one batch and a green one in another, with two triangles each.
  EXPECT_EQ(list.triangleCount(), 6);
  EXPECT_EQ(first->materials[0]->color(), kRed);
}

TEST_F(SceneDrawTest, APanelInTheSceneIsUprightAndHiddenByWhatStandsBeforeIt) {
  // At scale 0.04 the panel is 4 metres wide and high, so each sprite fills a half 2 metres high.
  // Red comes first in the column and must be on top.
  Stage(R"(<WorldPanel size="100 100" scale="0.04" flow="Column">
             <Sprite sprite="fill" color="FF0000" size="* *"/><Sprite sprite="fill" color="FFFFFF" size="* *"/>
           </WorldPanel>)");
  Square({1, 1, -1}, kGreen);
  EXPECT_EQ(SeenAt({-1, 1, 0}), kRed);
  EXPECT_EQ(SeenAt({-1, -1, 0}), Color::White());
  EXPECT_EQ(SeenAt({1, 1, -1}), kGreen);
  root->GetInChildren<Sprite>()->color = kBlue;
  EXPECT_EQ(SeenAt({-1, 1, 0}), kBlue);
}

TEST_F(SceneDrawTest, GroundLayersAreDrawnInOrderAndBelowEverythingElse) {
  camera->object().SetPosition({0, 3, -10});
  camera->object().LookAt({0, 0, 0});
  // Lays a square flat on the ground. All layers share the same height, so depth cannot decide
  // between them and only the order can.
  auto lay = [&](const Color& color, int order, float size, Blend blend) {
    Ref<MeshRenderer> layer = Square({0, 0, 0}, color);
    layer->object().SetAngles({90, 0, 0});
    layer->object().localScale = Vec3(size);
    layer->materials[0]->flat = true;
    layer->materials[0]->order = order;
    layer->materials[0]->blend = blend;
  };
  // The layers are not created in the order in which they are drawn.
  lay(kGreen, 1, 8, Blend::Opaque);
  lay(kRed, 5, 1, Blend::Opaque);
  lay(Color::White(), 3, 4, Blend::Opaque);
  // A blended layer between opaque ones: if blending were left until after all opaque layers, this
  // would cover the red one.
  lay({0, 0, 0, 1}, 4, 2, Blend::Alpha);
  Square({-3, 0.5f, -1}, kBlue);
  // The sizes 8, 4, 2 and 1 leave a ring of every layer visible, and each point lies in a
  // different ring.
  EXPECT_EQ(SeenAt({0, 0, 0}), kRed);
  EXPECT_EQ(SeenAt({0.75f, 0, 0}), Color::Black());
  EXPECT_EQ(SeenAt({1.5f, 0, 0}), Color::White());
  EXPECT_EQ(SeenAt({3, 0, 0}), kGreen);
  EXPECT_EQ(SeenAt({-3, 0.05f, -1}), kBlue);
}

TEST_F(SceneDrawTest, AFigureFarAwayHasFewerTrianglesAndTheSameShape) {
  Ptr<Mesh> mesh = LoadTemplate("Match/BallModel")->GetInChildren<MeshRenderer>()->mesh;
  Mesh large = *mesh;
  for (Mesh::Vertex& vertex : large.vertices) vertex.position *= 3;
  // Joins all parts into one. The mesh is a copy, so the loaded model stays as it is.
  large.parts.clear();
  large.ClosePart();
  AddCoarse(large);
  const Mesh &coarse = *large.coarse, &coarser = *coarse.coarse;
  EXPECT_LT(coarse.indices.size(), 0.7 * large.indices.size());
  EXPECT_LT(coarser.indices.size(), 0.8 * coarse.indices.size());
  EXPECT_EQ(coarse.parts.size(), 1u);
  // The vertices must stay near the surface of the enlarged ball, or the simpler shape would look
  // dented.
  for (const Mesh::Vertex& vertex : coarse.vertices) EXPECT_NEAR(Magnitude(vertex.position), 0.11, 0.03);
}

TEST_F(SceneDrawTest, OnlyTheVisiblePartOfALargeMeshIsDrawn) {
  Ref<MeshRenderer> fence = Square({0, 0, 0}, kRed);
  Mesh& mesh = *fence->mesh;
  mesh.Clear();
  for (int i = -500; i < 500; ++i) {
    // Squares that stand side by side are far apart in the mesh's list.
    float left = i * 37 % 500, right = left + 1;
    mesh.AddQuad({Vec3(left, 1, 0), {right, 1, 0}, {right, 0, 0}, {left, 0, 0}}, Color(), Color());
  }
  mesh.ClosePart();
  DivideIntoSections(mesh);
  camera->object().SetPosition({200, 0, -10});
  SceneList list;
  list.Build(*camera);
  // The mesh has 1000 squares, or 2000 triangles, of which about 17 squares are in view. The limit
  // leaves room for sections that reach beyond the edge.
  EXPECT_LT(list.triangleCount(), 600);
  // Makes sure that nothing visible was left out along with the rest.
  for (float x = 192.5f; x < 208; ++x) EXPECT_EQ(SeenAt({x, 0.5f, 0}), kRed) << x;
}

TEST_F(SceneDrawTest, ACameraDrawsIntoATextureThatTheInterfaceShows) {
  Square({0, 3, 0}, kRed);
  // The texture has the same 5 to 3 shape as the screen, so SeenAt still finds its points in the
  // picture. A picture shown upside down would swap the two colours below.
  camera->target = Texture::Blank("View", {200, 120});
  Object::Create("Picture")->Add<Picture>()->texture = camera->target;
  EXPECT_FALSE(SceneCamera::Main());
  EXPECT_EQ(SeenAt({0, 3, 0}), kRed);
  EXPECT_EQ(SeenAt({0, -3, 0}), kBlue);
}

TEST_F(SceneDrawTest, AMissingShaderIsOneLineInTheLog) {
  Square({0, 0, 0}, kRed)->materials[0]->shader = "Nonesuch";
  Log::Capture log;
  EXPECT_EQ(SeenAt({0, 0, 0}), kBlue);
  // A second frame with the same missing shader must not log again.
  Screenshot();
  EXPECT_THAT(log.errors, testing::ElementsAre(testing::HasSubstr("Nonesuch")));
}

TEST_F(SceneDrawTest, ParticlesDoNotUseTheGamesRandomNumbers) {
  Stage(R"(<ParticleEmitter delay="0.1" burst="5" every="0.5" duration="0.7" lifetime="0.3" speed="1 2"/>)");
  Ref<ParticleEmitter> emitter = root->GetInChildren<ParticleEmitter>();
  Random::Seed(1);
  int expected = Random::Int(0, 1000000);
  Random::Seed(1);
  // Bursts come at 0.1 and 0.6 seconds and live for 0.3. The checks fall at 0.06, 0.2, 0.5, 0.7
  // and 1.2 seconds; a third burst at 1.1 would still be alive at the last one, but the duration
  // has ended by then.
  for (auto [seconds, count] : {std::pair(0.06f, 0), {0.14f, 5}, {0.3f, 0}, {0.2f, 5}, {0.5f, 0}}) {
    Advance(seconds);
    EXPECT_EQ(emitter->particleCount(), count);
  }
  EXPECT_EQ(Random::Int(0, 1000000), expected);
}

TEST_F(SceneDrawTest, ParticlesCanKeepAwayFromTheCamera) {
  // The camera stands at z = -10, so the emitter is placed at -8 and -2. With a clearance of 3,
  // only the second may be seen.
  for (auto [metresAway, seen] : {std::pair(2, kBlue), {8, kRed}}) {
    Stage(Format(
        R"(<ParticleEmitter at="0 0 {0}" burst="1" lifetime="9" clearance="3" color="FF0000" endColor="FF0000"/>)",
        metresAway - 10));
    Ref<ParticleEmitter> emitter = root->GetInChildren<ParticleEmitter>();
    emitter->material = MakePtr<Material>();
    emitter->material->shader = "Unlit";
    Advance(0.1f);
    EXPECT_EQ(SeenAt(emitter->object().position()), seen) << metresAway;
  }
}

TEST_F(SceneDrawTest, QueuedClipsAimTheCameraAndChangeAMaterial) {
  std::string turn = NewPath(), fade = NewPath();
  Resources::Override(turn + ".xml", R"(<Clip><LookAt target="SceneCamera" keys="0: 0 0 0; 1: 10 0 0"/>
                                        <FieldOfView target="SceneCamera" keys="0: 40; 1: 20"/></Clip>)");
  Resources::Override(fade + ".xml",
                      R"(<Clip><Material target="Square" property="_Alpha" slot="-1" keys="0: 0; 1: 1"/></Clip>)");
  Ref<MeshRenderer> square = Square({0, 0, 0}, kRed);
  Ref<ClipPlayer> player = root->Add<ClipPlayer>();
  player->clips = {"Turn=" + turn, "Fade=" + fade};
  player->PlayQueued("Turn");
  player->PlayQueued("Fade");
  // Turn lasts one second and Fade starts after it, so at 1.5 seconds the alpha is halfway. The
  // camera at z = -10 then looks at (10, 0, 0), which is 45 degrees.
  Advance(1.5f);
  EXPECT_NEAR(camera->object().angles().y, 45, 0.01);
  EXPECT_EQ(camera->fieldOfView, 20);
  EXPECT_NEAR(square->materials[0]->GetFloat("_Alpha"), 0.5, 0.03);
}

TEST_F(SceneDrawTest, ADamagedModelIsOneLineInTheLogAndNeverACrash) {
  const std::string whole = Resources::BuiltIn().Read("Match/BallModel.glb").value();
  size_t description = whole.find("BIN");
  // Damages every third byte from behind the four-byte file mark to just past the start of the
  // binary chunk, or cuts the file off there when the position is a multiple of 50. Each result
  // must either load without an error or fail with exactly one that names the path.
  for (size_t at = 4; at < description + 40; at += 3) {
    std::string path = NewPath(), bytes = whole;
    bytes[at] = at % 2 ? '9' : '\xFF';
    Resources::Override(path + ".glb", at % 50 == 0 ? whole.substr(0, at) : bytes);
    Log::Capture log;
    Ref<Object> model = LoadTemplate(path);
    EXPECT_EQ(log.errors.size(), model ? 0u : 1u) << at;
    EXPECT_TRUE(model || log.Has(path)) << at;
  }
}

}  // namespace
