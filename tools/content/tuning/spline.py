"""The uniform cubic B-spline that pitches follow."""
import numpy as np


def weights(u):
    """The weights of the four control points of a segment, from the first to the last."""
    return np.array([(1 - u) ** 3, 3 * u**3 - 6 * u**2 + 4, -3 * u**3 + 3 * u**2 + 3 * u + 1, u**3]) / 6


def matrix(count):
    """From the points that the path passes through to its control points; the client repeats one at each end."""
    blend = 4 * np.eye(count) + np.eye(count, k=1) + np.eye(count, k=-1)
    blend[0, 0], blend[-1, -2] = 5, 2
    return np.linalg.inv(blend / 6)


def last_segment(points, u):
    control = matrix(len(points)) @ points
    return control[[-3, -2, -1, -2]].T @ weights(u)


def data():
    tables = [weights(np.linspace(0, 1, 257))[::-1]] + [matrix(count) for count in range(4, 11)]
    return b"".join(table.astype("<f4").tobytes() for table in tables)
