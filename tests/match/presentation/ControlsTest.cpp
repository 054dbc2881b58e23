#include "app/frame/GameSetting.h"
#include "match/core/GameManager.h"
#include "match/core/Team.h"
#include "tests/support/match/HandPlay.h"

using namespace Match;

TEST_F(HandPlay, Look) {
  driver.Resize(1280, 720);
  Start(PlayModuleType::Single);
  AwaitHalf(false);
  PutRunnersOn("13");
  driver.Wait(0.5f);
  driver.PressAt(kThumb);
  driver.MoveTo(kThumb + WayToPitch(true));
  SaveFrame("p1");
  driver.Release();
  Flick({20, -20});
  driver.Wait(0.3f);
  SaveFrame("p2");
  Deliver(PitchRelease::Best);
  driver.Wait(0.3f);
  SaveFrame("p3");
  PlayUntil([] { return state() > StateType::Throw; });
  driver.Wait(0.5f);
  SaveFrame("p4");
  AwaitPitch();
  driver.Tap("FormShiftUI/mainButton");
  driver.Wait(0.5f);
  SaveFrame("p5");
  AwaitHalf(true);
  PutRunnersOn("12");
  driver.TapKey("C");
  driver.TapKey("2");
  driver.Wait(0.5f);
  SaveFrame("b1");
  AwaitSwing(-0.1f);
  SaveFrame("b2");
  AwaitSwing();
  driver.TapKey("Space");
  PlayUntil([] { return state() > StateType::Hit; });
  driver.Wait(1);
  SaveFrame("b3");
}
