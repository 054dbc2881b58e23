"""The crowd: its murmur, its answers to the play, and its chants with the organ."""
import numpy as np

from .speech import pressed, say
from .synth import KICK, RATE, Track, clock, hit, noise, organ, shaped

rng = np.random.RandomState(9)

CHATTER = ["Did you see the game last night, I thought they would never get the last man out",
           "Two hot dogs and a lemonade over here please, and a bag of peanuts for my brother",
           "He has been swinging well all month, you know, ever since they moved him up in the order"]
# The resonances of the mouth for each vowel, in hertz.
AH, OH, OO = (760, 1250, 2700), (520, 900, 2600), (340, 760, 2400)
# The volume of the murmur. Each reaction of the crowd rises from it and falls back to it, because it replaces the
# murmur while the ball is in play.
MURMUR = 0.028


def unit(samples):
    return samples / samples.std()


def curve(seconds, *points):
    """A curve through the (time, value) points."""
    return np.interp(clock(seconds), *zip(*points))


def faster(samples, speed):
    return np.interp(np.arange(0, len(samples) - 1, speed), np.arange(len(samples)), samples)


def far_away(samples, highest):
    """Makes a sound as if it came from all round the stands. Its end fades into its beginning, so that it can be repeated."""
    hertz = np.fft.rfftfreq(len(samples), 1 / RATE) + 1
    air = np.fft.rfft(hit(0.9, 150, 9000), len(samples)) / (1 + (hertz / highest) ** 2)
    return unit(np.fft.irfft(np.fft.rfft(samples) * air, len(samples)))


def scattered(seconds, pieces):
    """Each piece at a time and a level of its own, around a loop."""
    loop = np.zeros(len(clock(seconds)))
    for piece in pieces:
        loop[(rng.randint(len(loop)) + np.arange(len(piece))) % len(loop)] += piece * rng.uniform(0.3, 1)
    return loop


def babble(seconds):
    talk = [pressed(say(line, voice, pitch=1.2), drive=2, chest=1500) for line in CHATTER for voice in ("awb", "slt", "kal16")]
    return far_away(scattered(seconds, (faster(talk[n % len(talk)], rng.uniform(0.72, 1.35)) for n in range(160))), 3000)


def voices(seconds, vowel, pitch):
    """Many people holding one vowel, around a pitch in hertz."""
    def throat():
        t = clock(rng.uniform(0.7, 2))
        glide = 1 + 0.14 * np.sin(np.pi * (t / t[-1]) ** 0.6) + 0.012 * np.sin(rng.uniform(25, 45) * t)
        return shaped(np.cumsum(pitch * rng.lognormal(0, 0.28) * glide / RATE) % 1 - 0.5, 0.15, 0.4)

    hum = unit(scattered(seconds, (throat() for _ in range(35 * seconds)))) + 0.35 * unit(noise(seconds, 300, 5000))
    hertz = np.fft.rfftfreq(len(hum), 1 / RATE)
    mouth = sum(level / (1 + ((hertz - peak) / (0.17 * peak)) ** 2) for peak, level in zip(vowel, (1, 0.9, 0.6)))
    return far_away(np.fft.irfft(np.fft.rfft(hum) * mouth, len(hum)), 4500)


HANDS = [hit(0.025, low, 2 * low) for low in range(800, 2400, 100)]


def applause(seconds):
    claps = unit(scattered(seconds, (HANDS[n % len(HANDS)] for n in range(170 * seconds))))
    return unit(0.7 * claps + far_away(claps, 5000))


def whistles(seconds):
    def whistle():
        t = clock(rng.uniform(0.3, 0.9))
        hertz = rng.uniform(1900, 2900) * (0.8 + 0.2 * np.sin(np.pi * (t / t[-1]) ** 0.5))
        return shaped(np.sin(2 * np.pi * np.cumsum(hertz) / RATE), 0.04, 0.1)

    return far_away(scattered(seconds, (whistle() for _ in range(seconds))), 5000)


def blend(seconds, *layers):
    """Mixes several loops. Each comes with points for its volume, where 1 is that of the murmur."""
    return MURMUR * sum(np.resize(loop, len(clock(seconds))) * curve(seconds, *points) for loop, *points in layers)


def reactions(murmur, clapping):
    roar, ooh, boo, whistling = voices(8, AH, 250), voices(5, OH, 190), voices(4, OO, 135), whistles(8)
    until_the_next_batter = (murmur, (0, 1), (11, 1), (15, 0))
    return {
        "CrowdIdle": blend(12, (murmur, (0, 1))),
        "CrowdIdleFullcount": blend(12, (murmur, (0, 1.1)), (clapping, (0, 0.9)), (voices(6, AH, 220), (0, 0.8))),
        # Nobody knows yet whether it is a hit: the crowd sounds hopeful for the home team, and worried against it.
        "CrowdCheerHit_Home": blend(15, until_the_next_batter, (roar, (0, 0), (0.6, 2.2), (2, 2), (5.5, 0)),
                                    (clapping, (1, 0), (3, 0.9), (7, 0))),
        "CrowdCheerHit_Away": blend(15, until_the_next_batter, (ooh, (0, 0), (0.5, 1.7), (1.4, 1.2), (3.5, 0))),
        "CrowdCheerHomerun_Home": blend(11, (roar, (0, 0), (0.4, 3), (4.5, 2.6), (11, 0)), (murmur, (0, 0), (4, 1), (9, 1), (11, 0)),
                                        (clapping, (0, 0), (2, 1.3), (8, 1.1), (11, 0)), (whistling, (0, 0), (1, 0.7), (10, 0))),
        "CrowdCheerHomerun_Away": blend(11, (ooh, (0, 0), (0.3, 2), (2.2, 0)), (boo, (0.8, 0), (2, 1.5), (6, 0)),
                                        (murmur, (0, 0), (4, 1), (9, 1), (11, 0))),
        # A pick-off throw: if the home pitcher makes it, only the few fans of the visitors boo.
        "CrowdJeer_Home": blend(3, (boo, (0, 0), (0.7, 0.7), (3, 0))),
        "CrowdJeer_Away": blend(4, (boo, (0, 0), (0.7, 2), (2, 1.7), (4, 0)), (whistling, (0, 0), (1, 0.3), (4, 0))),
        "BurningCrowd": blend(6, (roar, (0, 0), (0.8, 2.8), (3, 2.4), (6, 0)), (whistling, (0, 0), (1, 0.8), (6, 0))),
    }


def together(pieces, spread):
    """Plays the pieces at the same time, give or take `spread` seconds."""
    track = Track()
    for piece in pieces:
        track.add(rng.uniform(0, spread), piece, rng.uniform(0.4, 1))
    samples = track.mixed(0)
    return samples / np.abs(samples).max()


def shout(words):
    takes = [pressed(say(words, voice, pitch, 1.2), drive=3, chest=1100) for voice, pitch in (("awb", 1.6), ("slt", 1.4), ("kal16", 1.8))]
    return together((faster(takes[n % 3], rng.uniform(0.9, 1.1)) for n in range(45)), 0.09) * 2.4


def chant(beat, *parts):
    """Each part is a voice and its notes, one word for each beat: a pitch or "x", "-" to hold it, "." to rest."""
    track = Track()
    for voice, notes in parts:
        words = notes.split()
        for start, word in enumerate(words):
            length = next(n for n, later in enumerate(words[start + 1:] + ["."], 1) if later != "-")
            if word == "x":
                track.add(start * beat, voice)
            elif word not in "-.":
                track.run(start * beat, voice, [int(word), int(word) - 12], 0, (length - 0.2) * beat, 0.3)
    return track


def chants():
    clap = together(HANDS * 5, 0.05) * 1.5
    stomp = together([KICK] * 12, 0.05)
    climb = " ".join(f"{root} {root - 5} {root - 3} {root - 1}" for root in (60, 60, 62, 62, 64, 64))
    return [
        chant(0.14, (organ, "67 72 76 79 - 76 79 - - - - . . . . . . . " * 2), (shout("Charge!"), (". " * 11 + "x " + ". " * 6) * 2)),
        chant(0.21, (organ, climb + " 65 - 67 - 72 - - -"), (clap, "x . " * 15), (shout("Hey!"), ". " * 32 + "x")),
        chant(0.22, (shout("Let's go, let's go!"), ("x " + ". " * 15) * 2), (clap, (". " * 8 + "x . x . x x x . ") * 2),
              (organ, (". " * 8 + "72 . 72 . 67 69 72 . ") * 2)),
        chant(0.3, (shout("Strike him out!"), "x . . . . . . . " * 3), (stomp, ". . . . x x . . " * 3), (clap, ". . . . . . x . " * 3)),
        chant(0.19, (organ, "72 . 72 76 79 . . . 74 . 74 77 81 . . . 76 . 76 79 83 . 79 . 84 - - -"), (stomp, "x . . . " * 7),
              (shout("Go!"), ". . . . . . x . " * 2 + ". " * 12 + "x")),
        chant(0.17, (clap, "x . x . x x x . x x x x . x x . " * 2), (stomp, "x . . . " * 8), (shout("Hey!"), ". " * 32 + "x")),
    ]


def make(out):
    for name, samples in reactions(babble(12), applause(6)).items():
        if "Idle" not in name:
            samples = shaped(samples)
        Track().add(0, samples).save(out / "Effect" / f"{name}.wav", peak=np.abs(samples).max())
    for number, track in enumerate(chants(), 1):
        track.save(out / "Cheer" / f"Charge_{number:02}.wav", peak=0.33, hall=1.6, wet=0.7)
