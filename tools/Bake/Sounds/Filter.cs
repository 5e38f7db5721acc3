namespace Tovik.Bake.Sounds;

public enum FilterKind { Low, High, Band }

/// <summary>A two-pole filter that stays stable while its frequency moves.</summary>
public sealed class Filter(FilterKind kind, int rate, float peak = 0.7f)
{
    private readonly float _damping = 1 / peak;
    private float _g, _a1, _a2, _a3, _first, _second;

    public void Tune(float hertz)
    {
        _g = MathF.Tan(MathF.PI * Math.Clamp(hertz, 10, rate * 0.45f) / rate);
        _a1 = 1 / (1 + _g * (_g + _damping));
        _a2 = _g * _a1;
        _a3 = _g * _a2;
    }

    public float Next(float input)
    {
        var rest = input - _second;
        var band = _a1 * _first + _a2 * rest;
        var low = _second + _a2 * _first + _a3 * rest;
        _first = 2 * band - _first;
        _second = 2 * low - _second;
        return kind switch
        {
            FilterKind.Low => low,
            FilterKind.High => input - _damping * band - low,
            _ => _damping * band,
        };
    }
}
