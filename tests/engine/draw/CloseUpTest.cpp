#include "engine/Frame.h"
#include "engine/draw/CloseUp.h"
#include "engine/draw/Elbowroom.h"
#include "engine/draw/SceneCamera.h"
#include "tests/support/engine/EngineTest.h"

namespace {

/// A close-up shows one man from near. Other people must not be cut open by the camera, so some are left out.
class CloseUpTest : public EngineTest {
 protected:
  /// A man who holds one hand towards the camera and the other away from it.
  struct Man {
    explicit Man(Vec3 place) : object(Object::Create("man")) {
      object->SetPosition(place);
      Ref<Object> hips = Object::Create("hips", object);
      for (float reach : {-0.6f, 0.6f}) Object::Create("hand", hips)->localPosition.z = reach;
      object->Add<Elbowroom>()->body = hips;
    }

    Ref<Object> object;
  };

  CloseUpTest() { camera->object().Add<CloseUp>()->Show(star.object->Get<Elbowroom>()); }

  /// Returns the metres from the camera's near plane to the man's nearer hand, or nothing if he is not in the picture.
  std::optional<float> RoomBefore(const Man& man) {
    std::optional<float> room;
    RunFrame(1 / 60.f, [&] {
      float depth = man.object->position().z;
      if (depth > 0) room = depth - 0.6f - camera->nearClip;
    });
    return room;
  }

  Ref<SceneCamera> camera = Object::Create("camera")->Add<SceneCamera>();
  Man star{{0, 0, 9}};
};

TEST_F(CloseUpTest, AManIsSeenWholeOrNotAtAll) {
  struct Case {
    const char* what;
    Vec3 place;
    bool isSeen;
  };
  for (const Case& each : {Case{"in the background", {1, 0, 14}, true},
                           {"right behind him", {0.3f, 0, 10}, false},
                           {"beside", {1, 0, 9}, false},
                           {"before", {1, 0, 8.2f}, false},
                           {"near the camera", {0, 0, 0.8f}, false},
                           {"out of the shot", {30, 0, 8}, true}}) {
    Man man(each.place);
    std::optional<float> room = RoomBefore(man);
    EXPECT_EQ(room.has_value(), each.isSeen) << each.what;
    EXPECT_GE(room.value_or(0), std::abs(each.place.x) > 20 ? -9 : 0) << each.what;
    EXPECT_EQ(man.object->position(), each.place) << each.what;
    Destroy(man.object);
  }
  EXPECT_GT(RoomBefore(star), 0);
}

TEST_F(CloseUpTest, NobodyComesOrGoesInTheMiddleOfTheShot) {
  Man forward({1.5f, 0, 13.2f}), back({-1.5f, 0, 7});
  for (int frame = 0; frame < 100; ++frame) {
    forward.object->localPosition.z -= 0.08f;
    back.object->localPosition.z += 0.05f;
    std::optional<float> room = RoomBefore(forward);
    ASSERT_TRUE(room) << frame;
    ASSERT_GE(*room, 0) << frame;
    ASSERT_FALSE(RoomBefore(back)) << frame;
  }
  back.object->localPosition.x = -20;
  RoomBefore(back);
  back.object->localPosition = {-1.5f, 0, 14};
  EXPECT_TRUE(RoomBefore(back));
}

}  // namespace
