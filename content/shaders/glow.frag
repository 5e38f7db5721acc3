#version 330 core

// The picture effects/glow. Worked out, not looked up: lights cover a field in battle as often as the ground does.
in vec2 pageSpot;        // from its middle, its edge being 1
in vec4 light;
flat in vec4 over;

out vec4 color;

void main()
{
    float away = length(pageSpot);
    vec4 c = light * max(max(1.0 - 1.49 * away, 0.918 - 1.162 * away), max(0.549 - 0.549 * away, 0.0));
    color = vec4(mix(c.rgb, over.rgb * c.a, over.a), c.a);
}
