"""What is heard on the field: bat, ball, glove and dirt, and the umpire."""
import numpy as np

from .speech import pressed, say
from .synth import Track, bell, clock, hit, noise, shaped

# The umpire's words, and how long he draws them out.
CALLS = {
    "CallBall": ("Ball!", 0.9), "CallBall2": ("Ball two!", 0.8), "CallBall3": ("Ball three!", 0.8),
    "CallBaseOnBalls": ("Ball four!", 0.85), "CallFair": ("Fair ball!", 0.85), "CallFoul": ("Foul!", 1.1),
    "CallHitByPitch": ("Take your base!", 0.8), "CallHomeRun": ("Home run!", 1.2), "CallOut": ("Out!", 1.1),
    "CallHomeOut": ("He's out!", 1.1), "CallSafe": ("Safe!", 1), "CallHomeSafe": ("Safe! Safe!", 0.85),
    "CallStrike": ("Strike!", 1.05), "CallStrike2": ("Strike two!", 0.85), "CallStrikeOut": ("Strike three!", 1.1),
    "CallTime": ("Time!", 1.2),
}


def ring(*modes):
    """The sound of a thing that is hit; each mode is (hertz, level, decay per second)."""
    t = clock(7 / min(decay for _, _, decay in modes))
    return shaped(sum(level * np.exp(-decay * t) * np.sin(2 * np.pi * hertz * t) for hertz, level, decay in modes), 0.0003, 0.005)


def strike(snap, *modes):
    return Track().add(0, snap).add(0, ring(*modes))


def in_the_park(track, echo):
    """Adds the duller echo that comes back from the stands after a loud sound."""
    dull = np.convolve(track.mixed(0), np.hanning(9) / 4, "same")
    return track.add(0.19, dull, echo).add(0.43, dull, echo / 3)


def swish(seconds, low, high):
    return noise(seconds, low, high) * np.sin(np.pi * (clock(seconds) / seconds) ** 0.7) ** 3


def slide(seconds, low, high, grit):
    pebbles = np.convolve(np.random.RandomState(low).rand(len(clock(seconds))) < 0.01, hit(0.006, 1500, 7000), "same")
    scrape = (noise(seconds, low, high) + grit * pebbles) * (1 - clock(seconds) / seconds) ** 1.3
    return Track().add(0, ring((85, 0.5, 25))).add(0, shaped(scrape, 0.06, 0.1))


def sounds():
    """Yields each sound with its peak, and the seconds for which it echoes in the park."""
    return {
        "Hit1": (strike(hit(0.03, 500, 3000), (170, 0.5, 45), (560, 0.6, 70), (1130, 0.35, 110)), 0.36, 0.5),
        "Hit2": (in_the_park(strike(hit(0.04, 900, 6000) * 1.6, (580, 0.4, 80), (1170, 0.7, 75), (1850, 0.5, 110)), 0.08), 0.48, 0.8),
        "Hit3": (in_the_park(strike(hit(0.06, 1200, 9000) * 2.2, (120, 0.5, 35), (1200, 0.7, 55), (1900, 0.8, 60), (2750, 0.6, 80)), 0.2), 0.6, 1.5),
        "Bunt": (strike(hit(0.015, 400, 2500), (430, 0.8, 90), (890, 0.4, 130)), 0.28, 0.3),
        "CatcherCatch": (in_the_park(strike(hit(0.05, 600, 4500) * 1.8, (140, 0.7, 40), (310, 0.6, 65)), 0.07), 0.4, 0.5),
        "DefenseCatch": (strike(hit(0.05, 450, 3000) * 1.5, (165, 0.6, 50), (370, 0.4, 80)), 0.27, 0.4),
        "CatchMiss": (strike(hit(0.04, 300, 1800), (210, 0.5, 60)).add(0.22, hit(0.07, 100, 700), 0.7).add(0.38, hit(0.05, 120, 700), 0.3), 0.25, 0.3),
        "HitByPitch": (strike(hit(0.06, 200, 1400), (105, 1, 28), (230, 0.5, 50)), 0.36, 0.3),
        "FenceHit": (in_the_park(strike(hit(0.12, 150, 1300), (72, 0.9, 14), (133, 0.7, 20), (247, 0.4, 28)), 0.15), 0.34, 0.9),
        "HitBump": (in_the_park(strike(hit(0.05, 800, 5000), (392, 1, 7), (941, 0.6, 9), (1583, 0.4, 13), (2310, 0.3, 18)), 0.15), 0.36, 0.9),
        "HitMiss1": (Track().add(0, swish(0.24, 250, 1300)), 0.3, 0),
        "PitchBall": (Track().add(0, swish(0.4, 900, 2600)), 0.12, 0),
        "DefenseThrow": (Track().add(0, swish(0.2, 600, 2200)), 0.13, 0),
        "RunnerSliding": (slide(0.8, 500, 4500, 0.5), 0.25, 0.3),
        "DefenderSliding": (slide(0.7, 300, 2400, 0.1), 0.22, 0.3),
        "BallAppear": (Track().add(0, swish(0.3, 1500, 6000)).run(0.1, bell, [84, 91, 96], 0.06), 0.35, 0.6),
        "Score": (Track().run(0, bell, [79, 84], 0.12), 0.3, 0.9),
        "Get_Reward": (Track().run(0, bell, [72, 76, 79, 84, 88], 0.06), 0.5, 0.6),
        "Refresh_Reward": (Track().add(0, swish(0.25, 700, 3500)).run(0.15, bell, [79, 86], 0.07), 0.4, 0.6),
    }


def make(out):
    for name, (track, peak, hall) in sounds().items():
        track.save(out / "Effect" / f"{name}.wav", peak, hall)
    for name, (words, stretch) in CALLS.items():
        shout = pressed(say(words, "kal16", pitch=1.85, stretch=stretch), drive=4, chest=1100)
        # The umpire calls a pitch after it has arrived, so the sound of the glove comes first.
        in_the_park(Track().add(0.1, shout), 0.14).save(out / "Effect" / f"{name}.wav", peak=0.26, hall=0.8)
