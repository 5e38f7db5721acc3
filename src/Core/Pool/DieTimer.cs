/*
 * Adds up frame time from the moment the object is switched on and, once dieTime is reached,
 * switches it off or destroys it.
 */
namespace Tovik.Core;

/// <summary>Hides or destroys an object that no pool owns.</summary>
public sealed class DieTimer : Component
{
    public bool isHide;
    public float dieTime = 1;
    public bool isIgnoreTimeScale;

    private float _curTime;

    protected override void OnEnable() => _curTime = 0;

    protected override void OnFrame()
    {
        // Tested before adding, so the object goes one frame after the sum gets there.
        if (_curTime >= dieTime)
        {
            _curTime = 0;
            if (isHide)
                Node.On = false;
            else
                Node.Destroy();
            return;
        }
        _curTime += isIgnoreTimeScale ? RealTime.Delta : GameTime.Delta;
    }
}
