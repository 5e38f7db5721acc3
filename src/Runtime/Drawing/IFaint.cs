namespace Tovik.Runtime.Drawing;

/// <summary>A component whose object, with all below it, is drawn only as strongly as <see cref="Drawn.Faintness"/> allows.</summary>
public interface IFaint;
