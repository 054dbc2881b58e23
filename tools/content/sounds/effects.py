"""The interface's sounds, all in C major so that they agree with each other."""
from .synth import CRACK, CYMBAL, KICK, SNARE, Track, bell, brass, hit, keys, mallet, pluck, riser, whoosh


def taps(*pitches, step=0.055):
    return Track().run(0, mallet, pitches, step, 0.08)


def chime(*pitches, step=0.075):
    return Track().run(0, bell, pitches, step)


def fall(*pitches):
    return Track().run(0, keys, pitches, 0.17, 0.3).add(0.17 * (len(pitches) - 1), KICK, 0.6)


def fanfare(*pitches):
    top, end = pitches[-1], 0.12 * (len(pitches) - 1)
    track = Track().run(0, brass, pitches[:-1], 0.12, 0.09).run(end, brass, [48, 60, 64, 67, top], 0, 0.75, 0.55)
    return track.add(end, KICK).add(end, CYMBAL, 0.5).run(end, bell, [84, 88, 91, 96], 0.07, level=0.35)


def charge(seconds, pitch):
    steps = [pitch + 12 * (i // 5) + (0, 2, 4, 7, 9)[i % 5] for i in range(11)]
    return Track().add(0, riser(seconds, pitch - 12, pitch + 12)).run(0, pluck, steps, seconds / 11, level=0.35)


def suspense(seconds):
    """A charge over a drum roll that swells."""
    track = charge(seconds, 60)
    for index in range(int(seconds / 0.06)):
        track.add(0.06 * index, SNARE, 0.03 + 0.014 * index / seconds)
    return track


def reveal(*pitches):
    return Track().add(0, whoosh(0.18)).add(0.16, KICK, 0.6).run(0.16, bell, pitches, 0.05, level=0.7)


def rattle(count, slowing):
    track = Track()
    for index in range(count):
        track.add(0.06 * index + slowing * index ** 3, mallet((79, 84, 76)[index % 3], 0.04))
    return track


def roulette(seconds=3.6, rise=0.18, way=48):
    """The pins of the wheel pass its pointer as `RouletteCrankUI::Way` turns it, the last ones slow and loud."""
    track, risen, whole = Track(), rise / 2, rise / 2 + (1 - rise) / 3
    for pin in range(way):
        done = (pin + 0.5) / way * whole
        time = (2 * rise * done) ** 0.5 if done < risen else 1 - (1 - rise) * (3 * (whole - done) / (1 - rise)) ** (1 / 3)
        track.add(seconds * time, mallet((79, 84, 76)[pin % 3], 0.04), 0.4 + 0.6 * time)
    return track


def drum_roll():
    track = Track()
    for index in range(30):
        track.add(0.05 * index, SNARE, 0.2 + index / 50)
    # There is a beat for each hint about the card, then the cymbal as it is turned over.
    return track.add(0.35, KICK).add(0.85, KICK).add(1.5, KICK).add(1.5, CYMBAL, 0.7)


def make(out):
    clicks = {
        "MenuSelect": taps(84), "Ok": taps(79, 84), "Cancel": taps(76, 72), "Next": taps(81, 86, step=0.04),
        "Enchant_SliderUp": taps(72, 76, 79, 84, step=0.04), "Enchant_RemoveCard": taps(67).add(0, whoosh(0.12)),
        "TeamAbility_Equip": taps(72, 84).add(0, hit(0.05, 800, 3000)), "StatTransfer_Stat_Event": taps(84, 91),
        "Roulette_Start": roulette(), "Capsule_Play": rattle(12, 0.0002),
    }
    cues = {
        "GameStart": fanfare(67, 72, 76).add(0, CRACK, 2.5), "Celebrate": fanfare(67, 67, 72, 76, 79),
        "Enchant_Success": fanfare(67, 72, 76, 79).add(0, KICK).add(0, CYMBAL, 0.6), "EQ_TranscentSuccess": fanfare(67, 72, 76, 79),
        "Card_Draft_Legend": fanfare(60, 64, 67, 72, 76, 79, 84), "TeamPower_RankUp": fanfare(72, 74, 76),
        "RankUp_Success": fanfare(67, 69, 71, 72), "TeamPackage25": fanfare(72, 67, 72, 79),
        "Enchant_Start": suspense(2.1), "EQ_TranscentStart": charge(1.5, 55), "Training_Start": charge(0.9, 60),
        "RankUp_Start": charge(1.4, 60), "Awake_Start": charge(2, 48), "StatTransfer_Start": charge(1.1, 67),
        "Card_Draft_Start1": charge(0.8, 67), "Card_Draft_Start2": charge(1.3, 72), "Draft": drum_roll(),
        "Enchant_Fail": fall(67, 63, 60).add(0, CRACK, 1.5), "EQ_TranscentFail": fall(63, 62, 55), "RankUp_Fail": fall(67, 65, 63, 60),
        "Potential_Failid": fall(65, 62, 59), "Failure": fall(63, 60),
        "Card_Draft_Open": reveal(79, 84), "Card_Draft_Good": reveal(76, 79, 84, 88, 91), "Capsule_Result01": reveal(72, 79),
        "Capsule_Result02": reveal(72, 76, 79, 84, 88), "StatTransfer_Result": reveal(74, 79, 83, 86),
        "Get_Random": chime(83, 88), "Enchant_Restore": chime(84, 79, 84, 88), "UnLock": chime(79, 91).add(0, CRACK, 0.7),
        "TeamPower_Increase": chime(72, 74, 76, 79, 84, step=0.05), "TeamAbility_Complete": chime(72, 79, 84, 88),
        "Monster_Alarm": Track().run(0, brass, [69, 64, 69, 64], 0.2, 0.15), "Enchant_MaxExp": chime(88, 91, 96),
        "Versus_Mission": chime(79, 79, 86), "Potential_Success": chime(76, 79, 84, 91),
        "Potential_GradeChange": chime(77, 81, 84, 89), "Potential_StatChange": chime(81, 86), "Suceess": chime(76, 79, 84),
    }
    for name, track in clicks.items():
        track.save(out / "UI" / f"{name}.wav", peak=0.45)
    for name, track in cues.items():
        track.save(out / "UI" / f"{name}.wav", peak=0.7, hall=0.6)
